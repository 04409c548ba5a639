const { withMainApplication } = require('expo/config-plugins');
const { addSource, insertLines } = require('./kotlin');

/** On Android, every page in the app could switch on the camera once the app itself may use it. */
module.exports = (config) =>
  withMainApplication(config, (result) => {
    addSource(result.modResults, 'PagePackage.kt');
    insertLines(result.modResults, {
      tag: 'modest-pages',
      anchor: /^\s*PackageList\(this\)\.packages\.apply \{/,
      offset: 1,
      lines: ['          add(PagePackage())'],
    });
    return result;
  });
