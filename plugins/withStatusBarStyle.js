const { withInfoPlist } = require('expo/config-plugins');

/**
 * Apps built by Xcode 27 can't colour the clock and its neighbours: these keep what stands here. So it
 * fits the theme's header, unless the theme follows the phone.
 */
module.exports = (config) =>
  withInfoPlist(config, (result) => {
    const { data, included } = require('../config/config.json');
    const settings = included.find(({ id }) => id === 'trellik.theme')?.attributes.settings;
    if (settings?.autoSelectEnabled) return result;
    // As the app finds its first theme: by canonical name, and either reference may be missing.
    const { activeTheme, defaultTheme } = data.relationships;
    const themes = included.filter(({ type }) => type === 'trellik.core.themes');
    const find = (reference) =>
      themes.find(({ attributes }) => attributes.canonicalName === reference?.data?.id);
    const theme = find(activeTheme) ?? find(defaultTheme) ?? themes[0];
    const variables = theme?.attributes.settings?.variables;
    const isDark = variables?.['trellik.navigation']?.statusBarStyle?.dropdownValue === 'dark';
    result.modResults.UIStatusBarStyle = `UIStatusBarStyle${isDark ? 'Dark' : 'Light'}Content`;
    return result;
  });
