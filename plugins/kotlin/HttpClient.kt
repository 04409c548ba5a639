import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import java.io.IOException
import java.util.concurrent.TimeUnit
import okhttp3.ConnectionPool
import okhttp3.CookieJar
import okhttp3.Dispatcher
import okhttp3.MediaType
import okhttp3.OkHttpClient
import okhttp3.RequestBody
import okhttp3.RequestBody.Companion.toRequestBody
import okio.BufferedSink

/** What every request to the club's backend carries. */
private const val BACKEND_HEADER = "Pelnova-App-Id"

/** Bytes. What is longer holds pictures. */
private const val LARGEST_TEXT = 100_000L

/** The app's requests. What doesn't only read goes out once: it may order or delete something. */
object HttpClient : OkHttpClientFactory {
  fun install() = OkHttpClientProvider.setOkHttpClientFactory(this)

  /**
   * On a slow network the answer to a ping would wait behind a picture, and end its connection. The
   * dispatcher is the one of the app's other requests: whoever ends a request there ends its upload.
   */
  private fun createUploadClient(dispatcher: Dispatcher) =
    OkHttpClientProvider.createClientBuilder()
      .dispatcher(dispatcher)
      .connectionPool(ConnectionPool(0, 1, TimeUnit.MINUTES))
      .cookieJar(CookieJar.NO_COOKIES)
      .build()

  override fun createNewNetworkModuleClient(): OkHttpClient {
    val pool = ConnectionPool()
    val dispatcher = Dispatcher()
    val uploads by lazy { createUploadClient(dispatcher) }
    // Made without a context, it keeps no answers: they would wait on the disk for the next member.
    return OkHttpClientProvider.createClientBuilder()
      .dispatcher(dispatcher)
      .connectionPool(pool)
      // A connection that has died unnoticed would take all later requests with it. On a slow line
      // the answer to a ping waits behind a document: more often, and it would never open.
      .pingInterval(30, TimeUnit.SECONDS)
      .addInterceptor { chain ->
        val request = chain.request()
        if (request.method == "GET" || request.method == "HEAD") {
          chain.proceed(request)
        } else {
          // The client sends again whatever has no body.
          val body = request.body ?: ByteArray(0).toRequestBody()
          val sentOnce = request.newBuilder().method(request.method, SentOnce(body)).build()
          // The server may have closed an idle connection, and there is no second try.
          if (request.header(BACKEND_HEADER) != null) pool.evictAll()
          if (body.contentLength() > LARGEST_TEXT) {
            // It may have been given up while it waited for its turn: the new call doesn't know.
            if (chain.call().isCanceled()) throw IOException("Canceled")
            uploads.newCall(sentOnce).execute()
          } else {
            chain.proceed(sentOnce)
          }
        }
      }
      .build()
  }
}

/** A body that the client doesn't send again when the connection breaks before the answer. */
private class SentOnce(private val body: RequestBody) : RequestBody() {
  override fun contentType(): MediaType? = body.contentType()

  override fun contentLength(): Long = body.contentLength()

  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)

  override fun isOneShot(): Boolean = true
}
