/*
 * Serves a customer's identity record and takes the answers that futures trading asks for. The
 * futures form passes through here twice: the tnc route checks it and returns agreement pages that
 * carry the customer's name, storing nothing, and the submit route checks it again before it
 * writes to the account. Both share checkFutures, so they ask for the same fields. The state is
 * the account object behind signedIn.
 */
import type { FastifyInstance } from 'fastify';
import { languageOf, payload, Refusal, signedIn, v2, v3 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';

type Fields = Record<string, unknown>;

/** All that a customer has to say for futures. Further fields may be empty, but never absent. */
const needed = {
  kyc_data: [
    ...['average_annual_income', 'current_address', 'current_country', 'current_occupation', 'current_zip', 'dob'],
    ...['gender', 'marital_status', 'mother_maiden_name', 'pob', 'source_of_fund', 'usage_purpose'],
  ],
  kyc_futures: [
    ...['bank_account_number', 'bank_code', 'bank_name', 'emergency_full_name', 'emergency_phone_number'],
    ...['emergency_relation', 'gov_related_member', 'have_bankrupt_before', 'house_ownership_status'],
    ...['investment_experience', 'status'],
  ],
};
const optional = {
  kyc_data: ['current_city', 'current_district', 'current_province'],
  kyc_futures: [...['bank_id', 'current_occupation_company_address', 'current_occupation_company_name', 'spouse_name']],
};

function checkFutures(form: Record<string, Fields | undefined>) {
  // A needed field counts as missing when it is undefined, null or an empty string, while 0 and
  // false are answers. An optional field is missing only when undefined, so an empty spouse_name
  // passes and a form without that key does not. If a whole group is absent, each of its fields is
  // reported.
  const missing = (['kyc_data', 'kyc_futures'] as const).flatMap((group) => [
    ...needed[group].filter((field) => [undefined, null, ''].includes(form[group]?.[field] as string)),
    ...optional[group].filter((field) => form[group]?.[field] === undefined),
  ]);
  if (missing.length === 0) return;
  throw new Refusal(400, 'err_missing_fields', {
    en: `Some answers are missing: ${missing.join(', ')}.`,
    id: `Ada jawaban yang kurang: ${missing.join(', ')}.`,
  });
}

/**
 * Turns the four letters into numeric entities, so that < (code 60) becomes &#60; and a name
 * cannot bring markup into the pages.
 */
const asHtml = (text: unknown) => String(text).replace(/[&<>"]/g, (letter) => `&#${letter.charCodeAt(0)};`);

/** The name stands in them, so that nobody can agree for somebody else. */
const terms = {
  en: (name: string) => [
    ['Futures agreement', `<h3>Agreement</h3><p>${name} opens an account for futures at Dovra.</p>`],
    ['Risks', '<h3>Risks</h3><p>Futures prices move fast.</p><ul><li>You can lose all that you put in.</li></ul>'],
    ['Use of data', `<h3>Data</h3><p>${name} agrees that the futures exchange reads these answers.</p>`],
  ],
  id: (name: string) => [
    ['Perjanjian futures', `<h3>Perjanjian</h3><p>${name} membuka akun futures di Dovra.</p>`],
    ['Risiko', '<h3>Risiko</h3><p>Harga futures bergerak cepat.</p><ul><li>Seluruh dana kamu bisa hilang.</li></ul>'],
    ['Penggunaan data', `<h3>Data</h3><p>${name} setuju bursa futures membaca jawaban ini.</p>`],
  ],
};

/** How far a customer's identity verification has come. */
export function kyc(server: FastifyInstance, exchange: Exchange) {
  server.get('/v1/kyc', async (request) => {
    const { status, reason, data } = signedIn(exchange, request).account.kyc;
    // The name has another name here than in the customer's own record.
    return v2(status ? { kyc_data: { ...data, fullname: data?.full_name }, status, reason } : null);
  });
  server.get('/v2/kyc/need-update', async (request) =>
    v2(signedIn(exchange, request).account.reverification ?? { status: 'up_to_date' }),
  );
  server.get('/v3/user/kyc-futures/detail', async (request) => {
    const { kyc, futuresKyc } = signedIn(exchange, request).account;
    // JSON drops undefined keys, so null keeps kyc_futures in the answer for a customer who has
    // sent nothing.
    return v3({ kyc_data: kyc.data, kyc_futures: futuresKyc ?? null });
  });
  server.post('/v3/user/kyc-futures/tnc', async (request) => {
    const { account } = signedIn(exchange, request);
    checkFutures(payload(request) as Record<string, Fields>);
    // The name is escaped before it enters the templates, because they insert it as it is. The
    // email stands in while no full name is on record.
    const pages = terms[languageOf(request)](asHtml(account.kyc.data?.full_name ?? account.email));
    return v3({ tnc_pages: pages.map(([title, content]) => ({ title, content })) });
  });
  server.post('/v3/user/kyc-futures', async (request) => {
    const { account } = signedIn(exchange, request);
    const form = payload(request) as Record<string, Fields>;
    if (account.kyc.status !== 'approved') {
      throw new Refusal(403, 'err_kyc', { en: 'Verify your identity first.', id: 'Verifikasi identitas dulu.' });
    }
    // Without earlier answers the status reads as an empty string and passes, as does any status
    // other than these two, so a customer who was turned down can send the form again.
    if (['pending', 'approved'].includes(account.futuresKyc?.status ?? '')) {
      throw new Refusal(409, 'err_kyc_futures', { en: 'We have your answers.', id: 'Jawaban kamu sudah kami terima.' });
    }
    // The form must carry a status of its own, yet its value is not kept: the record stored below
    // is set to pending.
    checkFutures(form);
    // Stored answers that the form doesn't mention survive, and those it does mention are
    // replaced. Status and reason stay as they were.
    account.kyc = { ...account.kyc, data: { ...account.kyc.data, ...form.kyc_data } };
    // This is pending until somebody decides.
    account.futuresKyc = { ...form.kyc_futures, status: 'pending' };
    return v3({});
  });
}
