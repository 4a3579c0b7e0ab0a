/**
 * Runs the tests of the app with the web preset of jest-expo and adds the projects of the phones'
 * own config beside them, under one limit of 180 seconds a test.
 */
const preset = require('jest-expo/web/jest-preset');
const phones = require('./phones/jest.config');

/**
 * The first pattern is kept apart because only it gets more names: further down they go in right
 * after its '(?!', so that these packages are transformed too. This counts on the preset listing
 * that pattern first.
 */
const [packages, ...rest] = preset.transformIgnorePatterns;

const browser = {
  preset: 'jest-expo/web',
  roots: [
    '<rootDir>/app',
    '<rootDir>/modules',
    '<rootDir>/packages',
    '<rootDir>/plugins',
    '<rootDir>/sandbox',
    '<rootDir>/tools',
  ],
  testMatch: ['**/*.test.{ts,tsx}'],
  testEnvironment: './tools/jest/environment.ts',
  setupFiles: [...(preset.setupFiles ?? []), './tools/jest/setup.ts'],
  setupFilesAfterEnv: ['./tools/jest/patience.ts'],
  moduleNameMapper: {
    // First, because the preset maps every alias of tsconfig.json as well.
    '^packages/i18n$': '<rootDir>/tools/jest/i18n.ts',
    ...preset.moduleNameMapper,
    '^@react-native/assets-registry/registry$': 'react-native-web/dist/modules/AssetRegistry',
    '^app/(.*)$': '<rootDir>/app/$1',
    '^modules/(.*)$': '<rootDir>/modules/src/$1',
    '^packages/(.*)$': '<rootDir>/packages/$1',
  },
  transformIgnorePatterns: [packages.replace('(?!', '(?!@amplitude|@gorhom|@noble|nitro|'), ...rest],
};

module.exports = { projects: [browser, ...phones], testTimeout: 180_000 };
