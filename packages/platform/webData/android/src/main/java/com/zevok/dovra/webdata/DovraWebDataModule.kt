package com.zevok.dovra.webdata

import android.webkit.CookieManager
import android.webkit.WebStorage
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class DovraWebDataModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("DovraWebData")

    AsyncFunction<Unit>("deleteAll") {
      WebStorage.getInstance().deleteAllData()
      CookieManager.getInstance().apply {
        removeAllCookies(null)
        flush()
      }
    }.runOnQueue(Queues.MAIN)
  }
}
