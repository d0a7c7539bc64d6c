/**
 * Changes the native network set-up of both platforms by adding code to their start-up files. On
 * Android, a client factory sets time-outs and wraps each request body so that OkHttp does not
 * send it twice. On iOS, the URL session gets a configuration without a cache. Both changes are
 * registered on one config, and each edits its file only when that file's mod runs.
 */
const { CodeGenerator, withAppDelegate, withMainApplication } = require('expo/config-plugins');

/**
 * A connection that dies just after an answered ping gets its next one up to 14 s later and is
 * given up 14 s after that: 28 s, still under the app's 30. Requests without a body pass
 * unchanged, so OkHttp may repeat those.
 */
const ON_CREATE = `
    // OkHttp would send a request again whose connection breaks, though the shop may have acted on it: two in the bag for one
    // press. That goes for all that have a body, as polls take new votes by PUT. Built without a context, the client keeps no
    // answers either, which can hold another shopper's prices. Pictures load through it too: without time-outs, those on a dead
    // connection would hold up all others. An address that does not answer and a connection that has died are to be found out
    // before the app gives the request up after 30 s, or the next one would take them again. A connection has died when a ping
    // has no answer by the next one. More often, and a weak network's would come too late, behind the pictures under way.
    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory {
      com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder()
        .connectTimeout(10, java.util.concurrent.TimeUnit.SECONDS)
        .pingInterval(14, java.util.concurrent.TimeUnit.SECONDS)
        .readTimeout(60, java.util.concurrent.TimeUnit.SECONDS)
        .addInterceptor { chain ->
          val request = chain.request()
          val body = request.body
          chain.proceed(
            if (body == null) request else request.newBuilder().method(request.method, OneShotBody(body)).build()
          )
        }
        .build()
    }
`;

/**
 * isOneShot is what stops OkHttp from sending the body again. The rest is passed on to the wrapped
 * body, so type, length and bytes stay as they were.
 */
const ONE_SHOT_BODY = `
private class OneShotBody(private val body: okhttp3.RequestBody) : okhttp3.RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
  override fun isOneShot() = true
}
`;

const ON_LAUNCH = `
    // Expo's own settings, but for the cache: that knows answers by their address alone, and can hold another shopper's prices.
    ExpoFetchCustomExtension.setCustomURLSessionConfigurationProvider {
      let configuration = URLSessionConfiguration.default
      configuration.httpShouldSetCookies = true
      configuration.httpCookieAcceptPolicy = .always
      configuration.httpCookieStorage = HTTPCookieStorage.shared
      configuration.urlCache = nil
      return configuration
    }
`;

/** Has the clients behind `fetch` send each request once, and ask the shop each time. */
module.exports = (config) => {
  // Returns the mod, as a mod's callback must, so a caller can end with it.
  const insert = (mod, tag, newSrc, anchor, offset) => {
    mod.modResults.contents = CodeGenerator.mergeContents({
      src: mod.modResults.contents,
      tag,
      newSrc: newSrc.slice(1, -1),
      anchor,
      offset,
      comment: '//',
    }).contents;
    return mod;
  };
  const withAndroid = withMainApplication(config, (mod) => {
    // Offset 0 puts the class above MainApplication, at the top level of the same file, where the
    // factory can use it though it is private.
    insert(mod, 'one-shot-body', ONE_SHOT_BODY, /^class MainApplication/, 0);
    return insert(mod, 'network-client', ON_CREATE, /super\.onCreate\(\)/, 1);
  });
  return withAppDelegate(withAndroid, (mod) =>
    insert(mod, 'network-client', ON_LAUNCH, /let delegate = ReactNativeDelegate\(\)/, 0),
  );
};
