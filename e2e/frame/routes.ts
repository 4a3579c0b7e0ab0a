import { globSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { root } from './run.ts';

/** An entry of a route table, in one line or in several. */
const entry = /^( +)(\w+): \{(.*|(?:\n(?!\1\S).*)*\n\1)\},$/gm;
const holder = /\bin: (?:'(\w+)'|\[([^\]]+)\])/g;

/** The names of the app's pages by feature, such as "transaction/send", read from the features' route tables. */
export function routesByFeature(): Map<string, string[]> {
  const files = globSync('{app,modules/src,packages}/**/*{r,R}outes.ts', { cwd: root }).sort();
  const tables = files.map((file) => readFileSync(path.join(root, file), 'utf8'));
  const navigators = tables.flatMap((table) => [...table.matchAll(holder)].map(([, one, several]) => one ?? several));
  return new Map(
    tables.flatMap((table, index) => {
      const routes = [...table.matchAll(entry)]
        .map(([, , name]) => name!)
        .filter((name) => !navigators.some((names) => names!.split(/\W+/).includes(name)));
      const feature = path.dirname(files[index]!).replace(/^(modules\/src|packages)\//, '');
      return routes.length > 0 ? [[feature, routes] as const] : [];
    }),
  );
}
