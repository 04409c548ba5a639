/**
 * Wraps an Expo config so that prebuild copies one generated licence page into the Android assets
 * and the iOS project folder. Both steps call writeLicencesPage, which returns the existing page
 * while it is at least as new as the lock file, so the later step normally just copies.
 */
const { copyFileSync, mkdirSync } = require('node:fs');
const { basename, join } = require('node:path');
const { IOSConfig, withDangerousMod, withXcodeProject } = require('expo/config-plugins');
const { writeLicencesPage } = require('./licencesPage');

const copyInto = (folder, page) => {
  mkdirSync(folder, { recursive: true });
  copyFileSync(page, join(folder, basename(page)));
};

const withAndroidAsset = (config) =>
  withDangerousMod(config, [
    'android',
    (result) => {
      const { platformProjectRoot, projectRoot } = result.modRequest;
      copyInto(join(platformProjectRoot, 'app/src/main/assets'), writeLicencesPage(projectRoot));
      return result;
    },
  ]);

const withIosResource = (config) =>
  withXcodeProject(config, (result) => {
    const { platformProjectRoot, projectName, projectRoot } = result.modRequest;
    const page = writeLicencesPage(projectRoot);
    copyInto(join(platformProjectRoot, projectName), page);
    // Copying alone does not bundle a file on iOS: it must also be listed in the Xcode project, by
    // a path relative to the ios folder.
    result.modResults = IOSConfig.XcodeUtils.addResourceFileToGroup({
      filepath: join(projectName, basename(page)),
      groupName: projectName,
      isBuildFile: true,
      project: result.modResults,
    });
    return result;
  });

/** Puts the page of all licences into both native projects. */
module.exports = (config) => withIosResource(withAndroidAsset(config));
