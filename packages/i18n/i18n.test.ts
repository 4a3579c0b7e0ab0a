/*
 * Checks the start of the translations against small catalogues in memory: which language is
 * picked, how missing, empty and plural texts resolve, and when each language is loaded. A test
 * calls `start`, and where the background loading matters it then reports the first screen and
 * waits a turn.
 */
import type { Texts } from './i18n';

const catalogues: Record<string, Texts> = {
  en: {
    'home.title': 'Home',
    'home.only_english': 'Hello {{name}}',
    'home.empty': 'Filled in English',
    'a: key. with everything': 'Whole',
    'reward.title': 'You have {{count}} voucher',
    'reward.title_plural': 'You have {{count}} vouchers',
  },
  id: { 'home.title': 'Beranda', 'home.empty': '', 'reward.title': 'Kamu punya {{count}} voucher' },
};

/** A start of the app, on a device whose memory `localStorage` keeps from one start to the next. */
function start(device: string, load = (language: string): Texts | Promise<Texts> => catalogues[language]!) {
  jest.spyOn(navigator, 'language', 'get').mockReturnValue(device);
  let app!: { i18n: typeof import('./i18n').i18n; loading: Promise<void> | undefined; firstScreenIsUp: () => void };
  // Each start gets its own module copies, hence its own `i18n`. `firstScreen` is required in here
  // too, so that `firstScreenIsUp` belongs to the copy that `i18n` imported.
  jest.isolateModules(() => {
    const { default: i18n, startTranslations } = require('./index');
    app = { i18n, loading: startTranslations(load), ...require('packages/platform/firstScreen') };
  });
  return app;
}

/**
 * Pending promise callbacks run before a timer does, so the background loading has settled
 * afterwards.
 */
const turn = () => new Promise((resolve) => setTimeout(resolve, 0));

beforeEach(() => localStorage.clear());

test('the app starts in the language of the device, at every start, until the customer chooses one', async () => {
  expect(start('fr-FR').i18n.language).toBe('en');
  // Repeated, because storing the device's language must not count as a choice at the next start.
  for (let times = 0; times < 3; times += 1) expect(start('id-ID').i18n.language).toBe('id');

  await start('id-ID').i18n.changeLanguage('en');
  expect(start('id-ID').i18n.language).toBe('en');
});

test('texts are found by their whole key, with English for what Indonesian lacks', async () => {
  const { i18n, firstScreenIsUp } = start('id-ID');
  expect(i18n.t('home.title')).toBe('Beranda');

  firstScreenIsUp();
  await turn();
  expect(i18n.t('home.only_english', { name: '<Ani & Budi>' })).toBe('Hello <Ani & Budi>');
  expect(i18n.t('home.empty')).toBe('Filled in English');
  expect(i18n.t('a: key. with everything')).toBe('Whole');
  expect(i18n.t('home.unknown')).toBe('home.unknown');
  // Indonesian has no plural text here, so its plain key serves both counts before English is
  // tried.
  expect([1, 2].map((count) => i18n.t('reward.title', { count }))).toEqual([
    'Kamu punya 1 voucher',
    'Kamu punya 2 voucher',
  ]);

  void i18n.changeLanguage('en');
  // English counts 0 and 2 as `other`, which `_plural` was renamed to; 1 finds no `_one` and takes
  // the plain key.
  expect([0, 1, 2].map((count) => i18n.t('reward.title', { count }))).toEqual([
    'You have 0 vouchers',
    'You have 1 voucher',
    'You have 2 vouchers',
  ]);
});

test('a browser loads one language before the first screen and the other one when it is wanted', async () => {
  const load = jest.fn(async (language: string) => catalogues[language]!);
  const { i18n, loading, firstScreenIsUp } = start('en-US', load);
  await loading;
  expect(i18n.t('home.title')).toBe('Home');
  firstScreenIsUp();
  await turn();
  // The start language is also the fallback, so the first screen triggers no second load.
  expect(load.mock.calls).toEqual([['en']]);

  await i18n.changeLanguage('id');
  await turn();
  expect(i18n.t('home.title')).toBe('Beranda');
});
