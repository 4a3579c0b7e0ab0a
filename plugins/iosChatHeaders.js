const { readFileSync, rmSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

const file = path.join(path.dirname(require.resolve('ymchat-react-native/package.json')), 'ios/YMEventEmitter.h');
const headers = ['RCTEventEmitter.h', 'RCTBridgeModule.h'];

/**
 * The support chat's kit looks for two headers where React Native no longer has them.
 * @type {import('expo/config-plugins').ConfigPlugin}
 */
exports.withIosChatHeaders = (config) =>
  withDangerousMod(config, [
    'ios',
    (project) => {
      const code = readFileSync(file, 'utf8');
      const changed = headers.reduce((text, name) => text.replace(`"${name}"`, `<React/${name}>`), code);
      if (!headers.every((name) => changed.includes(`#import <React/${name}>`))) {
        throw new Error("The support chat's kit has changed: adapt plugins/iosChatHeaders.js");
      }
      if (changed === code) return project;
      // Removed first: the package may be shared with other folders by a link.
      rmSync(file);
      writeFileSync(file, changed);
      return project;
    },
  ]);
