const { withInfoPlist } = require('expo/config-plugins');

/**
 * Apps built by Xcode 27 can't colour the clock and its neighbours: these keep what stands here. So it
 * fits the theme's header, unless the theme follows the phone.
 */
module.exports = (config) =>
  withInfoPlist(config, (result) => {
    const { data, included } = require('../config/config.json');
    const find = (id) => included.find((record) => record.id === id)?.attributes.settings;
    if (find('trellik.theme')?.autoSelectEnabled) return result;
    const { variables } = find(data.relationships.activeTheme.data.id) ?? {};
    const isDark = variables?.['trellik.navigation']?.statusBarStyle?.dropdownValue === 'dark';
    result.modResults.UIStatusBarStyle = `UIStatusBarStyle${isDark ? 'Dark' : 'Light'}Content`;
    return result;
  });
