import { routeTable } from './routeTable';

/** Pages that this version does not have yet, by feature. Whoever builds one strikes its name out here. */
const unbuilt = `
  DebugFAQScreen










`;

/** They are drawn by the shell itself. */
const navigators = [
  'Main',
  'MainStack',
  'MainScreen',
  'PriceAlertStack',
  'ProStack',
  'ProMainScreen',
  'W3WStack',
  'W3WMainScreen',
];

test('every other page is there', () => {
  const listed = unbuilt.trim().split(/\s+/);
  const missing = Object.entries(routeTable)
    .filter(([name, entry]) => !entry.screen && !navigators.includes(name))
    .map(([name]) => name);
  expect({
    missing: missing.filter((name) => !listed.includes(name)),
    'built, or no page at all': listed.filter((name) => !missing.includes(name)),
  }).toEqual({ missing: [], 'built, or no page at all': [] });
});
