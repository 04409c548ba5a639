const { withMainApplication } = require('expo/config-plugins');
const { addSource, insertLines } = require('./kotlin');

/** React Native's client on Android would send an order again when the connection breaks. */
module.exports = (config) =>
  withMainApplication(config, (result) => {
    addSource(result.modResults, 'HttpClient.kt');
    insertLines(result.modResults, {
      tag: 'http-client',
      anchor: /^\s*loadReactNative\(this\)/,
      lines: ['    HttpClient.install()'],
    });
    return result;
  });
