/** What a file of its own costs whoever needs it, in bytes of script that load in the same time. */
const COST_OF_FILE = 10_000;
/** Screens that need less than this load nearly nothing else: the first that a newcomer sees is one of them. */
const LIGHT = 100_000;
/** A needless byte counts that much more for the lightest of them. */
const LIGHTEST = 5;
/** Less than this, for more screens than that, comes with the first script if the lightest need it. */
const LITTLE = 3000;
const MANY = 50;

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

/** How much a needless byte counts for each screen. */
function weigh(files) {
  const needs = new Map();
  for (const { size, screens } of files)
    for (const screen of screens) needs.set(screen, (needs.get(screen) ?? 0) + size);
  return new Map(Array.from(needs, ([screen, size]) => [screen, Math.max(1, LIGHT / (size + sizeOf(screen)))]));
}

/** Who needs both files waits for one less; who needs only one of them gets the other as well. */
function gainOfJoining(one, other, weights) {
  const both = one.screens.intersection(other.screens).size;
  const burden = (file, added) =>
    file.screens
      .difference(added.screens)
      .values()
      .reduce((sum, screen) => sum + weights.get(screen), 0) * added.size;
  return both && both * COST_OF_FILE - burden(one, other) - burden(other, one);
}

/** The smallest go first, each into the one where it does most good. */
function join(files, weights) {
  const left = new Set(files);
  for (const file of files.toSorted((one, other) => one.size - other.size)) {
    left.delete(file);
    let [best, most] = [file, 0];
    for (const other of left) {
      const gain = gainOfJoining(file, other, weights);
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

/** Loads that module with the other one, without running it. */
function putBeside({ path }, module) {
  const data = { name: path, data: { asyncType: null, isESMImport: true, locs: [] } };
  module.dependencies.set(`beside ${path}`, { absolutePath: path, data });
}

/** Modules that name each other in a ring are needed by the same screens. */
function tie(modules) {
  for (const [index, module] of modules.entries()) putBeside(modules.at(index - 1), module);
}

/** In a file with others, the little that the lightest screens share would bring much along. */
function bringAtOnce(files, weights, start) {
  for (const { size, screens, modules } of files) {
    const isWanted = size < LITTLE && screens.size > MANY;
    if (!isWanted || !screens.values().some((screen) => weights.get(screen) > LIGHTEST)) continue;
    for (const module of modules) putBeside(module, start);
  }
}

/** The first script names each file for every screen that needs it. Twelve digits of what it holds tell files apart. */
function withShortNames(value) {
  if (typeof value === 'string') return value.replace(/(?:__shared-\w{16}-)?\b([\da-f]{12})[\da-f]{20}(?=\.js)/g, '$1');
  return value && typeof value === 'object' ? JSON.parse(withShortNames(JSON.stringify(value))) : value;
}

const FILE = /"(\/_expo\/static\/js\/web\/[^"]+\.js)"/g;

/** A file that several screens need stands in a script once, and its place in a list everywhere else. */
function withListOfFiles(script) {
  const counts = new Map();
  for (const [file] of script.matchAll(FILE)) counts.set(file, (counts.get(file) ?? 0) + 1);
  const files = [...counts.keys()].filter((file) => counts.get(file) > 1);
  const places = new Map(files.map((file, place) => [file, `__files[${place}]`]));
  return `var __files=[${files}];${script.replace(FILE, (file) => places.get(file) ?? file)}`;
}

/**
 * For browsers, Expo makes a file of the modules that exactly the same screens need. With hundreds of screens these are
 * hundreds of tiny files: the home alone loaded 80, and a tenth of the first script was their names. Here they become few.
 */
exports.withFewerFiles = (serialize) => async (entry, preModules, graph, options) => {
  if (graph.transformOptions.platform !== 'web' || options.dev) return serialize(entry, preModules, graph, options);
  const start = graph.dependencies.get(entry);
  let files = findSharedFiles(start, graph);
  const weights = weigh(files);
  bringAtOnce(files, weights, start);
  files = findSharedFiles(start, graph);
  // What a file brings along now loads with all of its screens, which may make it fit to join others.
  for (let count = Infinity; files.length < count; files = findSharedFiles(start, graph)) {
    count = files.length;
    for (const { modules } of join(files, weights)) tie(modules);
  }
  const result = await serialize(entry, preModules, graph, options);
  for (const file of result.artifacts ?? []) {
    for (const [key, value] of Object.entries(file)) file[key] = withShortNames(value);
  }
  const first = result.artifacts?.find(({ type, source }) => type === 'js' && /^__r\(/m.test(source));
  if (first) first.source = withListOfFiles(first.source);
  return result;
};
