/**
 * Changes the generated build.gradle of the app so that releases are signed with a key from four
 * environment variables. It adds a release entry to the signing configs, points the release build
 * at it and appends a task that stops a release when a setting is missing. Both places must be
 * found before anything is changed.
 */
const { withAppBuildGradle } = require('expo/config-plugins');

const keys = '    signingConfigs {\n';
/**
 * The group holds the head of the release block and the comments below it, so that $1 puts them
 * back and only the signingConfig line is replaced.
 */
const publicKey = /( {8}release \{\n(?: *\/\/.*\n)*) *signingConfig signingConfigs\.debug\n/;

/**
 * The condition keeps file() from getting null in builds without a key.
 */
const ownKey = `        release {
            if (System.getenv('ANDROID_KEYSTORE')) {
                storeFile file(System.getenv('ANDROID_KEYSTORE'))
                storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
                keyAlias System.getenv('ANDROID_KEY_ALIAS')
                keyPassword System.getenv('ANDROID_KEY_PASSWORD')
            }
        }
`;

/**
 * The variables are read when Gradle configures the project, but the error waits until the task
 * runs, so debug builds need no key. The backslash leaves the placeholder to Gradle.
 */
const refusal = `
def missingKeySettings = ['ANDROID_KEYSTORE', 'ANDROID_KEYSTORE_PASSWORD', 'ANDROID_KEY_ALIAS', 'ANDROID_KEY_PASSWORD']
    .findAll { !System.getenv(it) }
tasks.register('requireReleaseKey') {
    doLast {
        if (missingKeySettings) {
            throw new GradleException("A release is signed with a key of its own: set \${missingKeySettings.join(', ')}")
        }
    }
}
tasks.matching { it.name == 'preReleaseBuild' }.configureEach { dependsOn('requireReleaseKey') }
`;

/**
 * Signs releases with the key that the settings name. The generated project takes one that everybody has.
 * @type {import('expo/config-plugins').ConfigPlugin}
 */
exports.withAndroidSigning = (config) =>
  withAppBuildGradle(config, (file) => {
    const { contents } = file.modResults;
    if (!contents.includes(keys) || !publicKey.test(contents)) {
      throw new Error('The generated build.gradle has changed: adapt plugins/androidSigning.js');
    }
    // The release block added first goes on with an if, so the pattern passes over it and finds
    // the build type.
    file.modResults.contents =
      contents.replace(keys, keys + ownKey).replace(publicKey, '$1            signingConfig signingConfigs.release\n') +
      refusal;
    return file;
  });
