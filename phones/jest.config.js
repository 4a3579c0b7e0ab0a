// The phones' side of the app: React Native's own components, with the exchange behind them.

/** Kits that come as modules, beside those that the preset knows. */
const modules = [
  '@amplitude',
  '@gorhom',
  '@invertase',
  '@noble',
  'character-entities',
  'd3-',
  'github-slugger',
  'marked',
  'nitro',
  'stringify-entities',
  'ymchat',
];

const phone = (system) => {
  // Jest takes the first two for a whole run only.
  const { passWithNoTests, watchPlugins, ...preset } = require(`jest-expo/${system}/jest-preset`);
  const [packages, ...rest] = preset.transformIgnorePatterns;
  return {
    ...preset,
    rootDir: `${__dirname}/..`,
    roots: ['<rootDir>/phones'],
    testMatch: ['**/*.test.tsx'],
    resolver: 'react-native-reanimated/jest/resolver',
    testEnvironment: './phones/environment.ts',
    setupFiles: [
      ...preset.setupFiles,
      '<rootDir>/node_modules/react-native-gesture-handler/jestSetup.js',
      '<rootDir>/node_modules/@react-native-google-signin/google-signin/jest/build/jest/setup.js',
      '<rootDir>/phones/kits.tsx',
    ],
    moduleNameMapper: {
      // First, because the preset maps every alias of tsconfig.json as well.
      '^packages/i18n$': '<rootDir>/tools/jest/i18n.ts',
      ...preset.moduleNameMapper,
      // As in the bundles.
      '^react-freeze$': '<rootDir>/packages/platform/rest/Freeze.tsx',
      '^app/(.*)$': '<rootDir>/app/$1',
      '^modules/(.*)$': '<rootDir>/modules/src/$1',
      '^packages/(.*)$': '<rootDir>/packages/$1',
    },
    transformIgnorePatterns: [packages.replace('(?!', `(?!${modules.join('|')}|`), ...rest],
  };
};

module.exports = [phone('android'), phone('ios')];
