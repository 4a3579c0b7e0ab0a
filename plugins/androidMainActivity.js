const { AndroidConfig, withAndroidManifest, withMainActivity } = require('expo/config-plugins');

const imports = 'import android.os.Build\n';
const start = '    super.onCreate(null)\n  }\n';

const openedAgain = `    // Android brings back the link that once started the app, also when it was used long ago. A new one comes below.
    if (savedInstanceState != null || (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) {
      intent = Intent(Intent.ACTION_MAIN)
    }
`;

const newLink = `
  /** Keeps a link that comes before React Native runs, which then asks for the one that the app was started with. */
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/**
 * Opens the link that the customer has pressed, and no older one, after Android has ended the app in the background. A
 * keyboard that connects or falls asleep no longer starts the app anew.
 * @type {import('expo/config-plugins').ConfigPlugin}
 */
exports.withAndroidMainActivity = (config) =>
  withAndroidManifest(
    withMainActivity(config, (file) => {
      const { contents } = file.modResults;
      if (!contents.includes(imports) || !contents.includes(start) || contents.includes('onNewIntent')) {
        throw new Error('The generated MainActivity.kt has changed: adapt plugins/androidMainActivity.js');
      }
      file.modResults.contents = contents
        .replace(imports, `import android.content.Intent\n${imports}`)
        .replace(start, openedAgain + start + newLink);
      return file;
    }),
    (file) => {
      AndroidConfig.Manifest.getMainActivityOrThrow(file.modResults).$['android:configChanges'] += '|navigation';
      return file;
    },
  );
