const { readFileSync, rmSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

const kit = path.dirname(require.resolve('expo-in-app-updates/package.json'));
const file = path.join(kit, 'android/src/main/java/expo/modules/inappupdates/ExpoInAppUpdatesModule.kt');

const done = '// Changed by androidQuietUpdates.js\n';
const changes = [
  // It restarts the app as soon as a new version has been loaded, whatever the customer is doing.
  [
    `
                // Trigger user action to complete the update
                appUpdateManager.completeUpdate()
`,
    '',
  ],
  // It asks again for a version that has been loaded and waits to be installed.
  [
    'appUpdateInfo.updateAvailability() == UpdateAvailability.UPDATE_AVAILABLE) {',
    'appUpdateInfo.updateAvailability() == UpdateAvailability.UPDATE_AVAILABLE &&\n' +
      '                    appUpdateInfo.installStatus() != InstallStatus.DOWNLOADED) {',
  ],
  // It opens the store over the app when an update fails.
  ['        appContext.currentActivity?.startActivity(intent)\n', ''],
];

/**
 * Keeps the update kit from installing what it has loaded: packages/platform/appUpdate does so when nobody is using the app.
 * @type {import('expo/config-plugins').ConfigPlugin}
 */
exports.withAndroidQuietUpdates = (config) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const code = readFileSync(file, 'utf8');
      // An earlier version of this may have made some of the changes.
      const isChanged = code.startsWith(done);
      const changed = changes.reduce((text, [from, to]) => {
        if (!text.includes(from) && !isChanged)
          throw new Error(
            "The update kit isn't the one that this changes: run npm ci, or adapt plugins/androidQuietUpdates.js",
          );
        return text.replace(from, to);
      }, code);
      if (changed === code) return project;
      // Removed first: the package may be shared with other folders by a link.
      rmSync(file);
      writeFileSync(file, isChanged ? changed : done + changed);
      return project;
    },
  ]);
