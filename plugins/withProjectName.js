const { withSettingsGradle } = require('expo/config-plugins');

/**
 * Gradle refuses a project whose name begins or ends with a dot, as "Kaffee & Co." does. Members
 * never see this name.
 */
module.exports = (config) =>
  withSettingsGradle(config, (result) => {
    const { modResults: file } = result;
    const line = /^rootProject\.name = .*$/m;
    if (!line.test(file.contents)) throw new Error('settings.gradle no longer names the project');
    file.contents = file.contents.replace(line, () => `rootProject.name = '${config.scheme}'`);
    return result;
  });
