// What can be said about the code without running the app.
import { program, together } from './steps.ts';

process.exitCode = await together({
  types: program('tsc --pretty'),
  'lint, format, import cycles': program('biome check .'),
  'texts, borders of features': program('jest --silent tools app/texts'),
});
