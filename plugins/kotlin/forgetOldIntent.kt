import android.app.Activity
import android.content.Intent
import android.os.Bundle

/**
 * Android opens an activity that it has ended with the link or push that opened it first, and tells
 * of the new one afterwards.
 */
fun Activity.forgetOldIntent(savedInstanceState: Bundle?) {
  val isFromRecents = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
  if (savedInstanceState != null || isFromRecents) intent = Intent(this, javaClass)
}
