package com.zevok.push

import com.braze.Braze
import com.braze.push.BrazeFirebaseMessagingService
import com.google.firebase.messaging.RemoteMessage
import io.invertase.firebase.messaging.ReactNativeFirebaseMessagingService

/** Firebase knows one service only: this one passes campaigns on to their kit, and all else to the app. */
class PushService : ReactNativeFirebaseMessagingService() {
  override fun onMessageReceived(message: RemoteMessage) {
    if (!BrazeFirebaseMessagingService.handleBrazeRemoteMessage(this, message)) super.onMessageReceived(message)
  }

  override fun onNewToken(token: String) {
    super.onNewToken(token)
    Braze.getInstance(this).registeredPushToken = token
  }
}
