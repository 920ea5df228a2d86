#!/usr/bin/env bash
# Makes the video that the local server offers as an advert of our own: the pilot films a template, and ffmpeg adds its tune.
set -euo pipefail
cd "$(dirname "$0")/.."
work=$(mktemp -d)
trap 'rm -r "$work"' EXIT

{
    echo "size 540 960; open Prefabs/Clips/Brenlo; sound Audio/Advert/brenlo $work/sound.raw"
    for frame in $(seq 180); do echo "shot $work/$frame.png; wait 0.03"; done
} | ./pilot

ffmpeg -y -v error -framerate 30 -i "$work/%d.png" -f s16le -ar 44100 -ac 2 -i "$work/sound.raw" -t 6 \
    -c:v libx264 -preset slow -crf 29 -pix_fmt yuv420p -c:a aac -b:a 80k -movflags +faststart assets/Web/adverts/brenlo.mp4
