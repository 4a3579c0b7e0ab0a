const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { version } = require('./package.json');
const { hasDebugTools, withoutDebugTools } = require('./plugins/debugTools');
const { withFewerFiles } = require('./plugins/fewerFiles');

const config = getDefaultConfig(__dirname);

// Kept files know the version that they were built for, and would tell it for ever.
config.cacheVersion = version;

// A module runs when it is first used, not when its importer loads: with hundreds of screens this keeps start-up flat.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.serializer.customSerializer = withFewerFiles(config.serializer.customSerializer);

// Node programs and build output of this project: never part of the app.
const outside = ['sandbox', 'e2e', 'build', 'android', 'ios'].map(
  (folder) => new RegExp(`^${path.join(__dirname, folder).replace(/[/\\.]/g, '\\$&')}[/\\\\].*`),
);
config.resolver.blockList = outside.concat(config.resolver.blockList ?? []);

// The machine code of the browser's film player, served like a picture.
config.resolver.assetExts.push('wasm');

const hasTools = hasDebugTools(process.env.EXPO_PUBLIC_APPLICATION_ID);

/** What stands in the place of a kit's own part. */
const ownParts = { 'react-freeze': 'rest/Freeze.tsx', '@walletconnect/safe-json': 'walletConnect/safeJson.ts' };

// The gallery of controls starts in the app's place, so that nothing of it can reach the app's own bundle.
const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  if (
    process.env.GALLERY &&
    name === './AppEntry' &&
    context.originModulePath === path.join(__dirname, 'app/index.ts')
  ) {
    return { type: 'sourceFile', filePath: path.join(__dirname, 'gallery/AppEntry.tsx') };
  }
  // Each file says why.
  if (name in ownParts)
    return { type: 'sourceFile', filePath: path.join(__dirname, 'packages/platform', ownParts[name]) };
  // A constant that only passes on an import, `export const Form = FormProvider`, counts as a `require` by then, and would
  // bring a second copy of its package: a provider and its readers must come from the same one.
  const isOwnCode = !context.originModulePath.includes('/node_modules/');
  const origin = isOwnCode ? { ...context, isESMImport: true } : context;
  const module = (resolveRequest ?? context.resolveRequest)(origin, name, platform);
  return hasTools ? module : withoutDebugTools(module, context.originModulePath);
};

module.exports = config;
