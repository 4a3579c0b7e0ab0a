/** What a file of its own costs whoever needs it, in bytes of script that load in the same time. */
const COST_OF_FILE = 10_000;

const sizeOf = ({ output }) => output.reduce((sum, { data }) => sum + (data.code?.length ?? 0), 0);

/** What loads together with that module, and what it asks for later. */
function loadedWith(start, graph) {
  const now = new Set([start]);
  const later = new Set();
  for (const module of now) {
    for (const { absolutePath, data } of module.dependencies.values()) {
      const target = graph.dependencies.get(absolutePath);
      if (target) (data.data.asyncType ? later : now).add(target);
    }
  }
  return { now, later };
}

/** The files that Expo would make of what several screens share: modules that the same ones need, and those screens. */
function findSharedFiles(entry, graph) {
  const start = loadedWith(entry, graph);
  const screens = new Set(start.later);
  const screensOf = new Map();
  for (const screen of screens) {
    const { now, later } = loadedWith(screen, graph);
    for (const module of later) screens.add(module);
    for (const module of now.difference(start.now)) screensOf.set(module, [...(screensOf.get(module) ?? []), screen]);
  }
  const files = new Map();
  for (const [module, needing] of screensOf) {
    if (needing.length === 1) continue;
    const key = needing.map(({ path }) => path).join();
    if (!files.has(key)) files.set(key, { modules: [], size: 0, screens: new Set(needing) });
    const file = files.get(key);
    file.modules.push(module);
    file.size += sizeOf(module);
  }
  return [...files.values()];
}

/** Who needs both files waits for one less; who needs only one of them gets the other as well. */
function gainOfJoining(one, other) {
  const both = one.screens.intersection(other.screens).size;
  return both * COST_OF_FILE - (one.screens.size - both) * other.size - (other.screens.size - both) * one.size;
}

/** The smallest go first, each into the one where it does most good. */
function join(files) {
  const left = new Set(files);
  for (const file of files.toSorted((one, other) => one.size - other.size)) {
    left.delete(file);
    let [best, most] = [file, 0];
    for (const other of left) {
      const gain = gainOfJoining(file, other);
      if (gain > most) [best, most] = [other, gain];
    }
    left.add(best);
    if (best === file) continue;
    best.modules.push(...file.modules);
    best.size += file.size;
    best.screens = best.screens.union(file.screens);
  }
  return left;
}

/** Modules that name each other in a ring are needed by the same screens. None of them runs because of it. */
function tie(modules) {
  for (const [index, module] of modules.entries()) {
    const { path } = modules.at(index - 1);
    const data = { name: path, data: { asyncType: null, isESMImport: true, locs: [] } };
    module.dependencies.set(`beside ${path}`, { absolutePath: path, data });
  }
}

/**
 * For browsers, Expo makes a file of the modules that exactly the same screens need. With hundreds of screens these are
 * hundreds of tiny files: the home alone loaded 80, and a tenth of the first script was their names. Here they become few.
 */
exports.withFewerFiles = (serialize) => (entry, preModules, graph, options) => {
  if (graph.transformOptions.platform === 'web' && !options.dev) {
    const start = graph.dependencies.get(entry);
    let count = Infinity;
    // What a file brings along now loads with all of its screens, which may make it fit to join others.
    for (let files = findSharedFiles(start, graph); files.length < count; files = findSharedFiles(start, graph)) {
      count = files.length;
      for (const { modules } of join(files)) tie(modules);
    }
  }
  return serialize(entry, preModules, graph, options);
};
