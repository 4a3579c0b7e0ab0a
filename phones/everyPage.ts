import { cleanup } from '@testing-library/react-native/pure';
import { routeTable } from 'app/navigation/routeTable';
import { callbacks, pageParams } from '../e2e/frame/pageParams';
import { isSomethingSeen, openPage, startApp } from './phone';

/** On a busy machine. */
export const PAGES_MS = 15 * 60_000;

const ignore = () => {};
const calledBack = Object.fromEntries(callbacks.map((name) => [name, ignore]));

/** Opens every page in turn, and tells what is wrong with each. */
export async function faultsOfPages(): Promise<string[]> {
  const paramsOf = await pageParams(process.env.SANDBOX_URL!);
  const complaints: string[] = [];
  jest.spyOn(console, 'error').mockImplementation((...words) => {
    const complaint = words.join(' ');
    // Tabs that this customer doesn't have.
    if (!complaint.includes('was not handled by any navigator')) complaints.push(complaint.slice(0, 300));
  });
  const faults: string[] = [];
  for (const name of Object.keys(routeTable)) {
    await openPage(name, { ...calledBack, ...paramsOf(name) });
    if (!isSomethingSeen()) faults.push(`${name} is blank`);
    if (!complaints.length) continue;
    faults.push(...complaints.splice(0).map((complaint) => `${name}: ${complaint}`));
    // What a page breaks may stay broken.
    await cleanup();
    await startApp();
  }
  return faults;
}
