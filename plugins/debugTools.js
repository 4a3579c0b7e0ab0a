const { readFileSync } = require('node:fs');
const path = require('node:path');

const folder = path.join(__dirname, '../modules/src/debug/');
const isTool = (file) => Boolean(file?.startsWith(folder));

/**
 * The tools for testers are part of test builds only.
 * @param {string} [applicationId]
 */
exports.hasDebugTools = (applicationId = '') => /debug|staging/.test(applicationId);

/** In any other build, who asks for them finds a door with nothing behind it. */
exports.withoutDebugTools = (module, importer) => {
  if (!isTool(module.filePath) || isTool(importer)) return module;
  return module.filePath.endsWith('public.ts')
    ? { type: 'sourceFile', filePath: path.join(folder, 'production.ts') }
    : { type: 'empty' };
};

/**
 * What betrays them in a bundle: the names of their screens.
 * @returns {string[]}
 */
exports.tracesOfDebugTools = () =>
  Array.from(readFileSync(path.join(folder, 'routes.ts'), 'utf8').matchAll(/^ {2}(\w+): \{/gm), ([, name]) => name);
