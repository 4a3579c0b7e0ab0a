package com.zevok.dovra.appupdate

import android.app.job.JobParameters
import android.app.job.JobService
import com.google.android.play.core.appupdate.AppUpdateManagerFactory

/** Installs the update that has been loaded. */
class InstallUpdateJob : JobService() {
  override fun onStartJob(parameters: JobParameters): Boolean {
    AppUpdateManagerFactory.create(this).completeUpdate().addOnCompleteListener { jobFinished(parameters, false) }
    return true
  }

  override fun onStopJob(parameters: JobParameters) = false
}
