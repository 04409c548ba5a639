const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

const TEXT = { name: 'AppText', parent: 'android:Widget.Material.TextView' };

/**
 * From Android 15 on, texts would break by their ink, while React Native measures them by the
 * letters' steps: an italic last word could fall out of its box.
 */
module.exports = (config) =>
  withAndroidStyles(config, (result) => {
    const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;
    const assign = (parent, item) =>
      assignStylesValue(result.modResults, { add: true, parent, ...item });
    assign(TEXT, { name: 'android:useBoundsForWidth', value: 'false', targetApi: '35' });
    assign(getAppThemeGroup(), { name: 'android:textViewStyle', value: `@style/${TEXT.name}` });
    return result;
  });
