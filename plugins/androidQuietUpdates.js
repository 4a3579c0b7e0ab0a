const { readFileSync, rmSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

const kit = path.dirname(require.resolve('expo-in-app-updates/package.json'));
const file = path.join(kit, 'android/src/main/java/expo/modules/inappupdates/ExpoInAppUpdatesModule.kt');

const restart = `                // Trigger user action to complete the update
                appUpdateManager.completeUpdate()
`;
const note = '                isDownloaded = true\n';
const listener = '    private val listener = InstallStateUpdatedListener';
const end = '        OnDestroy {\n';
const install = `        OnActivityEntersBackground {
            if (isDownloaded) appUpdateManager.completeUpdate()
        }

`;

/**
 * The update kit restarts the app as soon as a new version has been loaded, whatever the customer is doing. Now it is
 * installed when they leave the app.
 * @type {import('expo/config-plugins').ConfigPlugin}
 */
exports.withAndroidQuietUpdates = (config) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const code = readFileSync(file, 'utf8');
      if (code.includes(note)) return project;
      if (![restart, listener, end].every((part) => code.includes(part))) {
        throw new Error('The update kit has changed: adapt plugins/androidQuietUpdates.js');
      }
      // Removed first: the package may be shared with other folders by a link.
      rmSync(file);
      writeFileSync(
        file,
        code
          .replace(restart, note)
          .replace(listener, `    private var isDownloaded = false\n\n${listener}`)
          .replace(end, install + end),
      );
      return project;
    },
  ]);
