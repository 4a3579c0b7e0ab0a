const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/**
 * Keys and the encrypted store stay out of backups by the rules of the secure store. The attribution kit brings rules of
 * its own, and two sets of them break the build: ours hold. So does what the app says of languages that are written from
 * the right, where most kits say the opposite.
 * @type {import('expo/config-plugins').ConfigPlugin}
 */
exports.withAndroidBackupRules = (config) =>
  withAndroidManifest(config, (file) => {
    AndroidConfig.Manifest.ensureToolsAvailable(file.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults);
    application.$['tools:replace'] = 'android:fullBackupContent,android:dataExtractionRules,android:supportsRtl';
    return file;
  });
