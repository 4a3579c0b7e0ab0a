package com.zevok.dovra.mailapp

import android.content.Intent
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class DovraMailAppModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("DovraMailApp")

    /** Rejects where no app calls itself one for mail. */
    AsyncFunction<Unit>("open") {
      val inbox = Intent.makeMainSelectorActivity(Intent.ACTION_MAIN, Intent.CATEGORY_APP_EMAIL)
      requireNotNull(appContext.reactContext).startActivity(inbox.addFlags(Intent.FLAG_ACTIVITY_NEW_TASK))
    }
  }
}
