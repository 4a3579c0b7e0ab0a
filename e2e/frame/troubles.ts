import type { Page, Route } from '@playwright/test';
import { services } from '../../sandbox/services.ts';

/** The same thing in the form that nobody expects: an object where a list was, and the other way round. */
function misshape(body: unknown): unknown {
  if (Array.isArray(body) || typeof body !== 'object' || body === null) return {};
  const envelope = ['data', 'payload'].find((name) => name in body);
  return envelope ? { ...body, [envelope]: misshape((body as Record<string, unknown>)[envelope]) } : [];
}

type Json = Record<string, unknown>;
const isNested = (value: unknown): value is Json | unknown[] => typeof value === 'object' && value !== null;
const withNulls = (record: Json): Json =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, isNested(value) ? null : value]));

/** Null for what is empty, as many servers write it: for all lists and records in the answer, or in the entries of its lists. */
function emptied(body: unknown, isWithinEntries: boolean): unknown {
  // A film comes whole or not at all.
  if (!isNested(body) || 'layers' in body) return body;
  if (Array.isArray(body))
    return body.map((entry) => (isNested(entry) && !Array.isArray(entry) ? withNulls(entry) : entry));
  const record = body;
  const envelope = ['data', 'payload'].find((name) => isNested(record[name]));
  if (envelope) return { ...record, [envelope]: emptied(record[envelope], isWithinEntries) };
  if (!isWithinEntries) return withNulls(record);
  return Object.fromEntries(
    Object.entries(record).map(([name, value]) => [name, isNested(value) ? emptied(value, true) : value]),
  );
}

const changed = (change: (body: unknown) => unknown) => async (route: Route) => {
  const response = await route.fetch();
  const body = await response.json().catch(() => undefined);
  await route.fulfill({ response, json: change(body) });
};

const answerWith = (status: number, json: unknown) => (route: Route) => route.fulfill({ status, json });

/** What an exchange does on a bad day, to whatever the app asks of it. */
const misbehaviour = {
  late: () => {},
  'status 500': answerWith(500, { code: 'err_internal', message: 'Internal server error' }),
  'no connection': (route: Route) => route.abort('internetdisconnected'),
  'empty object': answerWith(200, {}),
  'odd form': changed(misshape),
  'null for what is nested': changed((body) => emptied(body, false)),
  'null within entries': changed((body) => emptied(body, true)),
  'no answer': () => {},
};

export type Trouble = keyof typeof misbehaviour;
export const troubles = Object.keys(misbehaviour) as Trouble[];

/** The app gives up on a request after half a minute, which takes a tenth of that here. */
const hurry = () => {
  const timeout = Object.getOwnPropertyDescriptor(XMLHttpRequest.prototype, 'timeout')!;
  Object.defineProperty(XMLHttpRequest.prototype, 'timeout', {
    ...timeout,
    set(ms: number) {
      timeout.set!.call(this, ms / 10);
    },
  });
};

/** From here on the page meets the trouble; returns what lets late answers arrive. */
export async function troublePage(page: Page, trouble: Trouble): Promise<() => Promise<void>> {
  if (trouble === 'no answer') await page.addInitScript(hurry);
  const held: Route[] = [];
  let isOver = false;
  await page.route(
    ({ pathname }) => Object.keys(services).some((service) => pathname.startsWith(`${service}/`)),
    (route) => {
      if (route.request().resourceType() === 'document' || isOver) return route.continue();
      held.push(route);
      return misbehaviour[trouble](route);
    },
  );
  return async () => {
    if (trouble !== 'late') return;
    isOver = true;
    for (const route of held) await route.continue();
  };
}
