const { withAndroidManifest } = require('expo/config-plugins');

const FEATURES = ['android.hardware.camera', 'android.hardware.camera.autofocus'];

/** Google Play would hide an app that may use the camera from devices without one at their back. */
module.exports = (config) =>
  withAndroidManifest(config, (result) => {
    const { manifest } = result.modResults;
    const others = (manifest['uses-feature'] ?? []).filter(
      ({ $ }) => !FEATURES.includes($['android:name']),
    );
    const optional = FEATURES.map((name) => ({
      $: { 'android:name': name, 'android:required': 'false' },
    }));
    manifest['uses-feature'] = [...others, ...optional];
    return result;
  });
