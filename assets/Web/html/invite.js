// An invite code comes with the address, and goes along to the next page.
const code = new URLSearchParams(location.search).get("inviteCode") ?? "";
if (/^[0-9a-z]{6}$/i.test(code)) {
  for (const place of document.querySelectorAll(".code"))
    place.textContent = code.toUpperCase();
  for (const part of document.querySelectorAll(".invited"))
    part.hidden = false;
  for (const link of document.querySelectorAll("nav a, .gold"))
    link.search = location.search;
}

// The game that this page belongs to.
for (const place of document.querySelectorAll(".server"))
  place.textContent = location.origin;

for (const button of document.querySelectorAll(".copy button"))
  button.onclick = async () => {
    await navigator.clipboard.writeText(button.previousElementSibling.textContent);
    button.textContent = button.dataset.done;
  };
