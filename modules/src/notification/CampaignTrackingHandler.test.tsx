/*
 * Starts the tracking handler repeatedly with different launch links and checks which events come
 * out. Its marks in the key-value store outlast a start, so the starts within a test build on each
 * other and their order matters. The tables at the end check the two pure functions beneath it:
 * which parts of a link may reach analytics, and how a query is read.
 */
import { cleanup, render, waitFor } from '@testing-library/react';
import * as addresses from 'packages/platform/addresses';
import { attribution } from 'packages/platform/attribution';
import { firstScreenIsUp } from 'packages/platform/firstScreen';
import { messaging } from 'packages/platform/messaging';
import { defaultKVStore, Storage } from 'packages/storage';
import { type TrackingAdapter, TrackingContext } from 'packages/tracking';
import { campaignOf } from './campaignOf';
import { CampaignTrackingHandler } from './handlers';
import { parseQueryString } from './parseQueryString';

const logEvent = jest.fn();
const tracking = { logEvent } as Partial<TrackingAdapter> as TrackingAdapter;

beforeAll(() => {
  Storage.setKVStore(defaultKVStore);
  firstScreenIsUp();
});

/** What one start of the app reports. */
async function start(link: string | null) {
  // Cleared so that the returned calls belong to this start alone.
  logEvent.mockClear();
  const launch = jest.spyOn(addresses, 'getInitialAddress').mockResolvedValue(link);
  render(
    <TrackingContext value={tracking}>
      <CampaignTrackingHandler />
    </TrackingContext>,
  );
  await waitFor(() => expect(launch).toHaveBeenCalled());
  // That the link was asked for does not mean the report is done; one turn of the timer queue lets
  // the awaited storage steps finish before the component is removed.
  await new Promise((resolve) => setTimeout(resolve, 0));
  cleanup();
  launch.mockRestore();
  return logEvent.mock.calls;
}

test('an installation is reported once, and its first start of each day, with the campaign behind them', async () => {
  defaultKVStore.clearAll();
  const campaign = { utm_source: 'a', x: '1' };
  // Nothing is marked as reported before it is.
  expect(await start('https://dovra.example/market?utm_source=%')).toEqual([]);
  // The broken percent sign in the link before made that report fail ahead of both events, so they
  // are still due here.
  expect(await start('https://dovra.example/market?utm_source=a&x=1')).toEqual([
    ['First Install', campaign],
    ['First Day Open: App Open', campaign],
  ]);
  expect(await start(null)).toEqual([]);

  const yesterday = new Date();
  yesterday.setDate(yesterday.getDate() - 1);
  // An unreadable mark parses to an invalid date, whose text never equals today's. It therefore
  // counts as another day, and is overwritten, which keeps the second start silent.
  for (const mark of [yesterday.toISOString(), 'no time']) {
    defaultKVStore.set('first_day_app_open', mark);
    expect(await start(null)).toEqual([['First Day Open: App Open', undefined]]);
    expect(await start(null)).toEqual([]);
  }
});

test('customer messaging hears which advertisement led to a new installation', async () => {
  defaultKVStore.clearAll();
  const told = jest.spyOn(messaging, 'logEvent');
  const listen = jest.spyOn(attribution, 'onInstallData');
  await start(null);
  const source = { af_status: 'Non-organic', campaign: 'Ramadan', media_source: 'video' } as const;
  // Plays the attribution service by calling the registered listener directly. The two extra
  // fields must not be passed on.
  listen.mock.calls[0]![0]({ ...source, is_first_launch: 'true', adset: 'x' });
  expect(told.mock.calls).toEqual([['Install Attribution', source]]);
});

// One-time codes, tokens and pairing keys must be left out, whatever their case, while harmless
// parameters beside them stay. If none remains, the result is undefined rather than an empty
// object.
test.each([
  ['dovra://web3wallet/wc?uri=wc%3A7f@2%3FsymKey%3D58a1&from=poster', { from: 'poster' }],
  ['wc:7f6e504b@2?relay-protocol=irn&symKey=58a1', undefined],
  ['https://dovra.example/auth/action?mode=resetPassword&oobCode=k3y&lang=id', undefined],
  ['https://dovra.example/change-password?oobCode=k3y', undefined],
  ['dovra://verify-email?token=k3y', undefined],
  ['https://go.example/x1?pid=mail&deep_link_value=dovra%3A%2F%2Fauth%2Faction%3FoobCode%3Dk3y', { pid: 'mail' }],
  ['dovra://market?oobCode=k3y&SymKey=58a1&utm_source=a', { utm_source: 'a' }],
])('of the link %s, analytics gets %j', (link, campaign) => {
  expect(campaignOf(link)).toEqual(campaign);
});

// A second question mark ends the query, a repeated name keeps its last value, and a value stops
// at a further equals sign: a=1&a=2=3 gives 2. A plus sign stays as it is.
test.each([
  ['dovra://market', undefined],
  ['dovra://market?a=1?b=2', { a: '1' }],
  ['dovra://market?a%20b=c%2Fd&a=1&a=2=3&x+y', { 'a b': 'c/d', a: '2', 'x+y': '' }],
])('the query of %s is %j', (address, query) => {
  expect(parseQueryString(address)).toEqual(query);
});
