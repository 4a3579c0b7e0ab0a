const { withAppBuildGradle, withProjectBuildGradle } = require('expo/config-plugins');

const versions = 'apply plugin: "expo-root-project"\n';

// The kit for experiments takes Android 31 otherwise, which React Native refuses in a release.
const newerAndroid = `
ext.ExperimentReactNativeClient_compileSdkVersion = ext.compileSdkVersion
`;

const tasks = `
// Settings end up in the bundle, and Gradle would keep one that was made with others.
tasks.matching { it.name.startsWith('createBundle') }.configureEach { outputs.upToDateWhen { false } }
// Without a Firebase project of one's own nobody takes the names of functions, and the build would fail at its end.
tasks.matching { it.name == 'uploadCrashlyticsMappingFileRelease' }.configureEach {
    enabled = !!System.getenv('GOOGLE_SERVICES_JSON')
}
`;

/**
 * What a release needs of Gradle besides its key.
 * @type {import('expo/config-plugins').ConfigPlugin}
 */
exports.withAndroidBuild = (config) =>
  withAppBuildGradle(
    withProjectBuildGradle(config, (file) => {
      if (!file.modResults.contents.includes(versions)) {
        throw new Error('The generated build.gradle has changed: adapt plugins/androidBuild.js');
      }
      file.modResults.contents += newerAndroid;
      return file;
    }),
    (file) => {
      file.modResults.contents += tasks;
      return file;
    },
  );
