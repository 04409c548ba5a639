const { withMainActivity } = require('expo/config-plugins');
const { addSource, insertLines } = require('./kotlin');

/** A link or push that opens an app from Android's memory is the one that the script reads. */
module.exports = (config) =>
  withMainActivity(config, (result) => {
    addSource(result.modResults, 'forgetOldIntent.kt');
    insertLines(result.modResults, {
      tag: 'forget-old-intent',
      anchor: /^\s*override fun onCreate\(savedInstanceState: Bundle\?\) \{/,
      offset: 1,
      lines: ['    forgetOldIntent(savedInstanceState)'],
    });
    insertLines(result.modResults, {
      tag: 'take-new-intents',
      anchor: /^class MainActivity : ReactActivity\(\) \{/,
      offset: 1,
      lines: [
        '  override fun onNewIntent(intent: android.content.Intent) {',
        '    setIntent(intent)',
        '    super.onNewIntent(intent)',
        '  }',
        '',
      ],
    });
    return result;
  });
