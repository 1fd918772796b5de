package com.tarvo.http;

import java.io.EOFException;
import java.io.IOException;
import java.net.ProtocolException;
import java.util.concurrent.TimeUnit;
import okhttp3.Interceptor;
import okhttp3.OkHttpClient;
import okhttp3.Request;
import okhttp3.Response;
import okhttp3.ResponseBody;
import okio.Buffer;
import okio.ForwardingSource;
import okio.Okio;
import okio.Source;

/** Sets up the clients of all requests but downloads and pictures, for a signal that comes and goes. */
public final class SteadyHttp {
  private SteadyHttp() {}

  public static void setUp(OkHttpClient.Builder client) {
    client
        .addInterceptor(SteadyHttp::failAloud)
        .addNetworkInterceptor(SteadyHttp::sendOnce)
        // Or a dead HTTP/2 connection stays in use. A slow photo holds up the ping: sooner, it would be given up.
        .pingInterval(30, TimeUnit.SECONDS);
  }

  /**
   * Where a connection breaks before the answer, OkHttp sends again, and a payment would be made twice. What has a body
   * therefore fails in the one way that it doesn't repeat.
   */
  private static Response sendOnce(Interceptor.Chain chain) throws IOException {
    Request request = chain.request();
    try {
      return chain.proceed(request);
    } catch (IOException failure) {
      if (request.body() == null) throw failure;
      throw new ProtocolException("Unanswered: " + failure);
    }
  }

  /** React Native takes a failure without a message for an empty success. Half a reply is one. */
  private static Response failAloud(Interceptor.Chain chain) throws IOException {
    Response response = chain.proceed(chain.request());
    ResponseBody body = response.body();
    Source source = new ForwardingSource(body.source()) {
      @Override
      public long read(Buffer sink, long byteCount) throws IOException {
        try {
          return super.read(sink, byteCount);
        } catch (EOFException end) {
          throw new IOException("The reply has no end", end);
        }
      }
    };
    ResponseBody whole = ResponseBody.create(body.contentType(), body.contentLength(), Okio.buffer(source));
    return response.newBuilder().body(whole).build();
  }
}
