const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Android ends the app's activity for every change that the manifest doesn't leave to the app. */
module.exports = (config) =>
  withAndroidManifest(config, (result) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(result.modResults);
    const changes = new Set(activity['android:configChanges'].split('|'));
    activity['android:configChanges'] = [...changes.add('fontScale')].join('|');
    return result;
  });
