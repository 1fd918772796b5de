package com.tarvo.http;

import java.io.BufferedReader;
import java.io.IOException;
import java.io.InputStreamReader;
import java.net.InetAddress;
import java.net.ServerSocket;
import java.net.Socket;
import java.util.concurrent.atomic.AtomicInteger;
import okhttp3.OkHttpClient;
import okhttp3.Request;
import okhttp3.RequestBody;
import okhttp3.Response;

/** What becomes of requests whose connection breaks: `main` tries it with real ones. */
final class SteadyHttpTest {
  private static final String OK = "HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\nok";
  private static final String HALF = "HTTP/1.1 200 OK\r\nTransfer-Encoding: chunked\r\n\r\n2\r\nok\r\n";
  private static final String MOVED = "HTTP/1.1 302 -\r\nLocation: /\r\nContent-Length: 0\r\nConnection: close\r\n\r\n";
  private static final String NOTHING = "";

  public static void main(String[] arguments) throws IOException {
    // The GET comes first, since OkHttp repeats only what has broken a connection that was used before.
    expect("ok, failed, 2 arrived", "GET POST", OK, NOTHING, OK);
    expect("ok, ok, 3 arrived", "GET GET", OK, NOTHING, OK);
    expect("ok, 2 arrived", "POST", MOVED, OK);
    expect("failed, 1 arrived", "GET", HALF);
    System.out.println("All is well.");
  }

  private static void expect(String expected, String methods, String... answers) throws IOException {
    OkHttpClient.Builder builder = new OkHttpClient.Builder();
    SteadyHttp.setUp(builder);
    OkHttpClient client = builder.build();
    AtomicInteger arrived = new AtomicInteger();
    String found = "";
    try (ServerSocket server = new ServerSocket(0, 0, InetAddress.getByName("127.0.0.1"))) {
      Thread thread = new Thread(() -> serve(server, answers, arrived));
      thread.setDaemon(true);
      thread.start();
      String address = "http://127.0.0.1:" + server.getLocalPort();
      for (String method : methods.split(" ")) found += send(client, address, method) + ", ";
    }
    found += arrived + " arrived";
    if (!found.equals(expected)) throw new AssertionError(methods + ": " + found + " instead of " + expected);
  }

  private static String send(OkHttpClient client, String address, String method) {
    RequestBody body = method.equals("POST") ? RequestBody.create(null, "a payment\n") : null;
    Request request = new Request.Builder().url(address).method(method, body).build();
    try (Response response = client.newCall(request).execute()) {
      return response.body().string();
    } catch (IOException failure) {
      return failure.getMessage() == null ? "an empty success" : "failed";
    }
  }

  /** Gives each request the next answer. After any but OK the connection ends. */
  private static void serve(ServerSocket server, String[] answers, AtomicInteger arrived) {
    while (true) {
      try (Socket socket = server.accept()) {
        BufferedReader input = new BufferedReader(new InputStreamReader(socket.getInputStream()));
        String answer;
        do {
          boolean hasBody = input.readLine().startsWith("POST");
          while (!input.readLine().isEmpty());
          if (hasBody) input.readLine();
          answer = answers[arrived.getAndIncrement()];
          socket.getOutputStream().write(answer.getBytes());
        } while (answer.equals(OK));
      } catch (IOException end) {
        return;
      }
    }
  }
}
