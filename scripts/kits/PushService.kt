package wellbeing.push

import android.os.Bundle
import com.clevertap.android.sdk.CleverTapAPI
import com.google.firebase.messaging.RemoteMessage
import expo.modules.notifications.service.ExpoFirebaseMessagingService

/** Android hands pushes to one service only. This one shares them between CleverTap and the app itself. */
class PushService : ExpoFirebaseMessagingService() {
  override fun onMessageReceived(remoteMessage: RemoteMessage) {
    val fields = remoteMessage.data
    if (fields.keys.none { it.startsWith("wzrk_") }) {
      super.onMessageReceived(remoteMessage)
      return
    }
    val extras = Bundle()
    for ((name, value) in fields) extras.putString(name, value)
    CleverTapAPI.createNotification(applicationContext, extras)
  }

  override fun onNewToken(token: String) {
    CleverTapAPI.getDefaultInstance(applicationContext)?.pushFcmRegistrationId(token, true)
    super.onNewToken(token)
  }
}
