/*
 * Gives each advert answer a closed reply type under a plain name, which AdsJson registers for
 * source-generated metadata; add new ones in both.
 */
namespace Qel.Protocol;

public class ResponseModelOfAdvertDrawResponse : Reply<AdvertDrawResponse>;
public class ResponseModelOfAdvertReceiveResponse : Reply<AdvertReceiveResponse>;
public class ResponseModelOfAfterWatchResponse : Reply<AfterWatchResponse>;
public class ResponseModelOfListOfAdvertResponseModel : FilledReply<List<AdvertResponseModel>>;
public class ResponseModelOfWatchAdvertResponse : Reply<WatchAdvertResponse>;
