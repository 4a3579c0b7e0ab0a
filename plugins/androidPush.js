const { copyFileSync, mkdirSync } = require('node:fs');
const path = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

/** Each of them claims every message, and Firebase would choose one. */
const firebaseServices = [
  'com.braze.push.BrazeFirebaseMessagingService',
  'io.invertase.firebase.messaging.ReactNativeFirebaseMessagingService',
];

exports.firebaseServices = firebaseServices;

const action = [{ $: { 'android:name': 'com.google.firebase.MESSAGING_EVENT' } }];

/**
 * Lets messages of campaigns and those of the exchange arrive side by side, through a service of the app's own.
 * @type {import('expo/config-plugins').ConfigPlugin}
 */
exports.withAndroidPush = (config) =>
  withAndroidManifest(
    withDangerousMod(config, [
      'android',
      (project) => {
        const folder = path.join(project.modRequest.platformProjectRoot, 'app/src/main/java/com/zevok/push');
        mkdirSync(folder, { recursive: true });
        copyFileSync(path.join(__dirname, 'push/PushService.kt'), path.join(folder, 'PushService.kt'));
        return project;
      },
    ]),
    (file) => {
      AndroidConfig.Manifest.ensureToolsAvailable(file.modResults);
      const application = AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults);
      application.service = [
        ...(application.service ?? []),
        ...firebaseServices.map((name) => ({ $: { 'android:name': name, 'tools:node': 'remove' } })),
        {
          $: { 'android:name': 'com.zevok.push.PushService', 'android:exported': 'false' },
          'intent-filter': [{ action }],
        },
      ];
      return file;
    },
  );
