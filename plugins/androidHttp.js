const { copyFileSync, mkdirSync } = require('node:fs');
const path = require('node:path');
const { withDangerousMod, withMainApplication } = require('expo/config-plugins');

const start = '    loadReactNative(this)\n';

/**
 * Sends each request once, and keeps no answers on the phone. A request with a body then fails where the client would have
 * repeated it: the exchange must speak HTTP/2, or keep idle connections open for more than 10 seconds.
 * @type {import('expo/config-plugins').ConfigPlugin}
 */
exports.withAndroidHttp = (config) =>
  withMainApplication(
    withDangerousMod(config, [
      'android',
      (project) => {
        const folder = path.join(project.modRequest.platformProjectRoot, 'app/src/main/java/com/zevok/http');
        mkdirSync(folder, { recursive: true });
        copyFileSync(path.join(__dirname, 'http/HttpClients.kt'), path.join(folder, 'HttpClients.kt'));
        return project;
      },
    ]),
    (file) => {
      const { contents } = file.modResults;
      if (!contents.includes(start)) {
        throw new Error('The generated MainApplication.kt has changed: adapt plugins/androidHttp.js');
      }
      file.modResults.contents = contents.replace(start, `${start}    com.zevok.http.HttpClients.install(this)\n`);
      return file;
    },
  );
