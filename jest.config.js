const preset = require('jest-expo/web/jest-preset');

const [packages, ...rest] = preset.transformIgnorePatterns;

module.exports = {
  preset: 'jest-expo/web',
  roots: ['<rootDir>/app', '<rootDir>/modules', '<rootDir>/packages', '<rootDir>/sandbox', '<rootDir>/tools'],
  globalSetup: './tools/jest/global-setup.js',
  globalTeardown: './tools/jest/global-teardown.js',
  setupFiles: [...(preset.setupFiles ?? []), './tools/jest/setup.js'],
  moduleNameMapper: {
    ...preset.moduleNameMapper,
    '^@react-native/assets-registry/registry$': 'react-native-web/dist/modules/AssetRegistry',
    '^packages/i18n$': '<rootDir>/tools/jest/i18n.ts',
    '^app/(.*)$': '<rootDir>/app/$1',
    '^modules/(.*)$': '<rootDir>/modules/src/$1',
    '^packages/(.*)$': '<rootDir>/packages/$1',
  },
  transformIgnorePatterns: [packages.replace('(?!', '(?!@shopify|@gorhom|@noble|nitro|'), ...rest],
};
