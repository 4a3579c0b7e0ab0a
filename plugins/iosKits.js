const { readFileSync, rmSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

const chat = 'ymchat-react-native/ios/YMEventEmitter.h';
const stores = 'react-native-mmkv/nitrogen/generated/ios/swift/HybridMMKVPlatformContextSpec_cxx.swift';

/** In which file of a kit, what stands there, and what takes its place. */
const changes = [
  // React Native no longer has its headers there.
  [chat, '#import "RCTEventEmitter.h"', '#import <React/RCTEventEmitter.h>'],
  [chat, '#import "RCTBridgeModule.h"', '#import <React/RCTBridgeModule.h>'],
  // Swift refuses the first from 6.2 on.
  [stores, 'if Bool(fromCxx: cachedCxxPart) {', 'if cachedCxxPart.use_count() > 0 {'],
];

function change([place, from, to]) {
  const [kit, ...rest] = place.split('/');
  const file = path.join(path.dirname(require.resolve(`${kit}/package.json`)), ...rest);
  const code = readFileSync(file, 'utf8');
  // A newer version may bring it itself.
  if (code.includes(to)) return;
  if (!code.includes(from)) throw new Error(`${kit} has changed: adapt plugins/iosKits.js`);
  // Removed first: the package may be shared with other folders by a link.
  rmSync(file);
  writeFileSync(file, code.replace(from, to));
}

/**
 * Kits whose code Xcode wouldn't compile.
 * @type {import('expo/config-plugins').ConfigPlugin}
 */
exports.withIosKits = (config) =>
  withDangerousMod(config, [
    'ios',
    (project) => {
      changes.forEach(change);
      return project;
    },
  ]);
