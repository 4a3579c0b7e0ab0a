package com.zevok.http

import android.content.Context
import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import java.io.File
import okhttp3.Dispatcher
import okhttp3.MediaType
import okhttp3.OkHttpClient
import okhttp3.RequestBody
import okio.BufferedSink

/** Makes the clients of all requests: React Native's own, but fit for money. */
object HttpClients : OkHttpClientFactory {
  fun install(context: Context) {
    OkHttpClientProvider.setOkHttpClientFactory(this)
    // Earlier versions kept answers there, with balances and log-ins in them.
    File(context.cacheDir, "http-cache").deleteRecursively()
  }

  override fun createNewNetworkModuleClient(): OkHttpClient =
    OkHttpClientProvider.createClientBuilder()
      // With the usual five, an order waits behind slow pages and goes out long after the press.
      .dispatcher(Dispatcher().apply { maxRequestsPerHost = 20 })
      .addInterceptor { chain ->
        val request = chain.request()
        val sentOnce = request.body?.let { request.newBuilder().method(request.method, SentOnce(it)).build() }
        chain.proceed(sentOnce ?: request)
      }
      .build()
}

/** When a line breaks before the answer, the client would send the same order again by itself, and nobody would know. */
private class SentOnce(private val body: RequestBody) : RequestBody() {
  override fun contentType(): MediaType? = body.contentType()

  override fun contentLength(): Long = body.contentLength()

  override fun isOneShot() = true

  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
}
