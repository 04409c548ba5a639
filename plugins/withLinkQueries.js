const { withAndroidManifest } = require('expo/config-plugins');

const SCHEMES = ['geo', 'mailto', 'tel'];

/** Android tells an app only about those link handlers that its manifest asks for. */
module.exports = (config) =>
  withAndroidManifest(config, (result) => {
    const { manifest } = result.modResults;
    const intents = SCHEMES.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    const [queries = {}] = manifest.queries ?? [];
    manifest.queries = [{ ...queries, intent: [...(queries.intent ?? []), ...intents] }];
    return result;
  });
