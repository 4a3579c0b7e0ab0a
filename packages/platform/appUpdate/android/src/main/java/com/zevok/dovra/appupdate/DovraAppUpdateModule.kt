package com.zevok.dovra.appupdate

import android.app.job.JobInfo
import android.app.job.JobScheduler
import android.content.ComponentName
import android.content.Context
import com.google.android.play.core.appupdate.AppUpdateManagerFactory
import com.google.android.play.core.install.model.InstallStatus
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val JOB = 4700
private const val MINUTES_OUT_OF_VIEW = 10L

/**
 * Installing an update ends the app, so a loaded one waits until the customer has been away for minutes: whoever fetches a
 * code from another app, or answers a question of the system, comes back to the same page. The job outlives the app, and
 * each leaving looks anew, so that none is forgotten.
 */
class DovraAppUpdateModule : Module() {
  private var isInView = true

  private val context: Context
    get() = requireNotNull(appContext.reactContext)

  private val jobs: JobScheduler
    get() = context.getSystemService(JobScheduler::class.java)

  override fun definition() = ModuleDefinition {
    Name("DovraAppUpdate")

    OnActivityEntersForeground {
      isInView = true
      jobs.cancel(JOB)
    }

    OnActivityEntersBackground {
      isInView = false
      AppUpdateManagerFactory.create(context).appUpdateInfo.addOnSuccessListener { update ->
        if (!isInView && update.installStatus() == InstallStatus.DOWNLOADED) installLater()
      }
    }
  }

  private fun installLater() {
    val job = JobInfo.Builder(JOB, ComponentName(context, InstallUpdateJob::class.java))
      .setMinimumLatency(MINUTES_OUT_OF_VIEW * 60_000)
      .build()
    jobs.schedule(job)
  }
}
