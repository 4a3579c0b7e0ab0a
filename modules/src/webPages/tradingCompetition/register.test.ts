import { AxiosError, type AxiosResponse } from 'axios';
import i18n from 'packages/i18n';
import { register } from './register';
import { nameOf } from './useTradingCompetition';

const lost = new AxiosError('Network Error');
const refusal = (en: string, id: string) => {
  const response = { status: 400, data: { error: { message: { en, id } } } } as AxiosResponse;
  return new AxiosError('Request failed', 'ERR', undefined, undefined, response);
};
const registered = refusal('user has registered', 'pengguna sudah terdaftar');

test.each([
  ['an answer', [undefined], 'register-success'],
  ['one that was lost after the work was done', [lost, registered], 'register-success'],
  ['one that was lost on the way there', [lost, undefined], 'register-success'],
  ['none at all', [lost, lost], 'unknown'],
  ['who joined before', [registered], 'user-has-registered'],
  ['one that is over', [refusal('competition has been expired', 'kompetisi telah berakhir')], 'campaign-expired'],
  ['one to come', [refusal("competition hasn't started yet", 'kompetisi belum dimulai')], 'not_started'],
  ['words that nobody knows', [refusal('no', 'tidak')], 'not_found'],
])('a registration with %s', async (_what, answers, outcome) => {
  for (const language of ['en', 'id']) {
    await i18n.changeLanguage(language);
    const left = [...answers];
    const send = async () => {
      const error = left.shift();
      if (error) throw error;
    };
    expect(await register(send)).toBe(outcome);
    expect(left).toEqual([]);
  }
});

test.each([
  ['weekly-trading-cup', 'Weekly Trading Cup'],
  ['springCup2026', 'Spring Cup 2026'],
  ['', 'Trading Competition'],
])('the page "%s" announces the %s', (slug, name) => expect(nameOf(slug)).toBe(name));
