/** Jest runs modules as CommonJS, which has no `import()`: there it becomes a `require` that answers a moment later. */
const importByRequire = ({ template }) => ({
  visitor: {
    Import({ parentPath }) {
      const [module] = parentPath.node.arguments;
      parentPath.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${module}))`);
    },
  },
});

/** Phones get the source of each animation as a text as well, for the thread that draws; a browser has no such thread. */
const forBrowsers = {
  presets: [['babel-preset-expo', { worklets: false }]],
  plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
};

module.exports = (api) => ({
  ...(api.caller((caller) => caller?.platform === 'web') ? forBrowsers : { presets: ['babel-preset-expo'] }),
  env: { test: { plugins: [importByRequire] } },
});
