package app.errors

import android.content.Context
import android.content.pm.PackageManager
import android.os.SystemClock
import com.facebook.react.bridge.ReactMarker
import com.facebook.react.bridge.ReactMarkerConstants
import expo.modules.core.interfaces.Package
import expo.modules.core.interfaces.ReactNativeHostHandler

/** After the first screen, expo-updates takes care of errors for as long, in milliseconds. */
private const val RECOVERY_TIME = 10_000L

class ErrorsPackage : Package {
  override fun createReactNativeHostHandlers(context: Context): List<ReactNativeHostHandler> =
    listOf(ErrorHandler(areUpdatesOn(context)))

  private fun areUpdatesOn(context: Context): Boolean =
    context.packageManager
      .getApplicationInfo(context.packageName, PackageManager.GET_META_DATA)
      .metaData
      ?.getBoolean("expo.modules.updates.ENABLED", true) ?: true
}

/**
 * Ends the app at an error that takes all its screens away, so that the next opening works. Other
 * packages only take note of such errors, and React Native would leave an empty screen.
 */
private class ErrorHandler(private val areUpdatesOn: Boolean) : ReactNativeHostHandler {
  @Volatile private var firstScreenAt: Long? = null

  init {
    ReactMarker.addListener { name, _, _ ->
      if (name == ReactMarkerConstants.CONTENT_APPEARED && firstScreenAt == null) {
        firstScreenAt = SystemClock.elapsedRealtime()
      }
    }
  }

  override fun onReactInstanceException(useDeveloperSupport: Boolean, exception: Exception) {
    if (!isLeftToUpdates()) throw exception
  }

  /** A broken update is taken back by its errors at the start. */
  private fun isLeftToUpdates(): Boolean {
    val since = firstScreenAt ?: return areUpdatesOn
    return areUpdatesOn && SystemClock.elapsedRealtime() - since < RECOVERY_TIME
  }
}
