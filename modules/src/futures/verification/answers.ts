/*
 * Translates the futures form between three shapes: the exchange's record, the answers held by the
 * form and the payload that is sent or kept as a draft. On the way in, latestOf lays the draft
 * over the record and answersOf turns the result into answers, looking up list entries by their
 * stored text. On the way out, payloadOf flattens the answers to ids, texts and booleans. The
 * validation rules also decide which pages count as complete, through openFields. Nothing here
 * holds state.
 */
import {
  type BirthDate,
  birthDay,
  K_DEFAULT_COUNTRY,
  type KYCOption,
  REQUIRED,
  readBirthDate,
  regionIn,
  requiredText,
} from 'modules/identity/ekyc/form/public';
import { fullNumber, tidy } from 'modules/shared/phone/phoneNumber';
import { mixed, type ObjectSchema, object, string, ValidationError } from 'yup';
import type { PerpsKYCData, PerpsKYCRecord } from '../kyc/record';
import type { Choices, Find } from './choices';

/**
 * This `bank_id` names the bank and is sent as `bank_code`. The `bank_id` directly in Answers is a
 * different thing, the saved account, and is sent under its own name.
 */
type Bank = { name: string; bank_id: string };

/** The form of all pages. */
export type Answers = {
  marital_status: KYCOption;
  spouse_name?: string;
  investment_experience: KYCOption;
  gov_related_member: KYCOption;
  have_bankrupt_before: KYCOption;
  mother_maiden_name: string;
  dob: BirthDate;
  pob: string;
  gender: string;
  current_country: string;
  current_province?: string;
  current_city?: string;
  current_district?: string;
  current_address: string;
  current_zip: string;
  house_ownership_status: KYCOption;
  emergency_relation: KYCOption;
  emergency_full_name: string;
  /** As it stands behind "+62". */
  emergency_phone_number: string;
  current_occupation: KYCOption;
  current_occupation_company_name?: string;
  current_occupation_company_address?: string;
  average_annual_income: KYCOption;
  source_of_fund: KYCOption;
  usage_purpose: KYCOption;
  bank: Bank;
  bank_account_number: string;
  /** The id of the saved account, as long as nothing of it is changed. */
  bank_id?: string;
};

const choice = () => mixed<KYCOption>().required(REQUIRED);
/**
 * The detail is required only while the chosen option of the other field has `need_detail`. With
 * "KAWIN" marked so, an empty `spouse_name` is an error; with "BELUM KAWIN" it passes. The message
 * and check come from `requiredText`.
 */
const detailOf = (field: string) =>
  string().when(field, ([option], rule) => ((option as KYCOption | undefined)?.need_detail ? requiredText() : rule));

/**
 * Gives the full number with its prefix, such as "81234567890" to "+6281234567890", or undefined
 * if there is no number or it belongs to another country. Both the phone rule and the payload rely
 * on this, so they agree on what is valid.
 */
const indonesian = (text = '') => {
  const number = fullNumber({ country: 'ID', text });
  return number?.startsWith('62') ? `+${number}` : undefined;
};

/** Takes "0812-3456" and "+62 812 3456" alike. A number of another country stays as it is, and is none for this form. */
export function cleanPhone(text: string): string {
  // `tidy` reports which country the text turned out to belong to. For "0812-3456-7890" that is
  // ID, and "81234567890" is returned.
  const entry = tidy({ country: 'ID', text });
  return entry.country === 'ID' ? entry.text : text;
}

/**
 * Typed against Answers, so the compiler complains if a field is added there without a rule that
 * fits it here.
 */
export const answerRules: ObjectSchema<Answers> = object({
  marital_status: choice(),
  spouse_name: detailOf('marital_status'),
  investment_experience: choice(),
  gov_related_member: choice(),
  have_bankrupt_before: choice(),
  mother_maiden_name: requiredText(),
  dob: birthDay(),
  pob: requiredText(),
  gender: requiredText(),
  current_country: requiredText(),
  current_province: regionIn('current_country'),
  current_city: regionIn('current_country'),
  current_district: regionIn('current_country'),
  current_address: requiredText(),
  current_zip: requiredText(),
  house_ownership_status: choice(),
  emergency_relation: choice(),
  emergency_full_name: requiredText(),
  emergency_phone_number: requiredText().test('phone', 'pro.futures.kyc.info.phone.error', (text) =>
    Boolean(indonesian(text)),
  ),
  current_occupation: choice(),
  current_occupation_company_name: detailOf('current_occupation'),
  current_occupation_company_address: detailOf('current_occupation'),
  average_annual_income: choice(),
  source_of_fund: choice(),
  usage_purpose: choice(),
  bank: mixed<Bank>().required(REQUIRED),
  bank_account_number: requiredText(),
  bank_id: string(),
});

/** The fields that are open or wrong. */
export function openFields(answers: Partial<Answers>): Set<string> {
  try {
    // With `abortEarly: false` yup checks all fields and lists each failure in `inner`. By default
    // it would stop at the first one, and later pages would look complete.
    answerRules.validateSync(answers, { abortEarly: false });
    return new Set();
  } catch (error) {
    // Only failed rules mean open fields. Any other error is a fault in the code and must not pass
    // as an incomplete form.
    if (!(error instanceof ValidationError)) throw error;
    return new Set(error.inner.map(({ path = '' }) => path));
  }
}

/**
 * An unanswered choice gives false as well, the same as a "Tidak".
 */
const isYes = (option?: KYCOption) => option?.id.toLowerCase() === 'ya';

/** As the exchange takes them: all thirty fields, with an empty text for each that is open. */
export function payloadOf(answers: Partial<Answers>, status: 'drafted' | 'pending') {
  const { marital_status, current_occupation, bank } = answers;
  // Follows the option's `need_detail`, not a particular occupation. Company details left over
  // from an earlier choice are sent as empty texts. They use `||` because the `&&` before it can
  // yield false, which `??` would let through.
  const isEmployed = current_occupation?.need_detail;
  // A phone number that isn't valid yet survives the round trip: if "812" is refused by
  // `indonesian`, it is stored as "+62812", and answersOf cuts the prefix off again to show "812".
  return {
    kyc_data: {
      average_annual_income: answers.average_annual_income?.id ?? '',
      current_address: answers.current_address ?? '',
      current_city: answers.current_city ?? '',
      current_country: answers.current_country ?? '',
      current_district: answers.current_district ?? '',
      current_occupation: current_occupation?.id ?? '',
      current_province: answers.current_province ?? '',
      current_zip: answers.current_zip ?? '',
      dob: answers.dob ?? '',
      gender: answers.gender ?? '',
      marital_status: marital_status?.id ?? '',
      mother_maiden_name: answers.mother_maiden_name ?? '',
      pob: answers.pob ?? '',
      source_of_fund: answers.source_of_fund?.id ?? '',
      usage_purpose: answers.usage_purpose?.id ?? '',
    },
    kyc_futures: {
      bank_account_number: answers.bank_account_number ?? '',
      bank_code: bank?.bank_id ?? '',
      bank_id: answers.bank_id ?? '',
      bank_name: bank?.name ?? '',
      current_occupation_company_address: (isEmployed && answers.current_occupation_company_address) || '',
      current_occupation_company_name: (isEmployed && answers.current_occupation_company_name) || '',
      emergency_full_name: answers.emergency_full_name ?? '',
      // A draft keeps a number that is still incomplete.
      emergency_phone_number:
        indonesian(answers.emergency_phone_number) ??
        (answers.emergency_phone_number ? `+62${answers.emergency_phone_number.replace(/\D/g, '')}` : ''),
      emergency_relation: answers.emergency_relation?.id ?? '',
      gov_related_member: isYes(answers.gov_related_member),
      have_bankrupt_before: isYes(answers.have_bankrupt_before),
      house_ownership_status: answers.house_ownership_status?.id ?? '',
      investment_experience: isYes(answers.investment_experience),
      spouse_name: (marital_status?.need_detail && answers.spouse_name) || '',
      status,
    },
  };
}
export type PerpsKYCPayload = ReturnType<typeof payloadOf>;

/**
 * False is an answer, not a gap. A plain truthiness test would drop each "no" from the draft and
 * let an older "yes" show through.
 */
const isOpen = (value: unknown) => value === undefined || value === null || value === '';
/**
 * Known values come first and own values overwrite them, but only where they hold something. An
 * own zip of '' over a known "40132" leaves "40132", so emptying a field in the draft brings the
 * known value back.
 */
const fill = <Part extends object>(own: Part | undefined, known: Part | undefined) =>
  ({ ...known, ...Object.fromEntries(Object.entries(own ?? {}).filter(([, value]) => !isOpen(value))) }) as Part;

/** After a rejection the customer says anew where payouts go. */
function withoutRejectedBank(data: PerpsKYCData | undefined): PerpsKYCData | undefined {
  // Just the four bank fields are taken out. The status stays rejected, which answersOf needs in
  // order to keep the remaining answers.
  if (data?.status !== 'rejected') return data;
  const { bank_account_number, bank_code, bank_id, bank_name, ...others } = data;
  return others;
}

const ADDRESS = [
  'current_country',
  'current_province',
  'current_city',
  'current_district',
  'current_address',
  'current_zip',
] as const;

/** An address is one answer: parts of two of them are a place where nobody lives. */
function withoutAddress(known: PerpsKYCRecord['kyc_data'], draft: PerpsKYCRecord['kyc_data']) {
  // One filled address part in the draft is enough to blank all six known ones. A draft with only
  // Singapore and a street thus gets no district or zip from a known address in Jakarta. Without
  // any address in the draft, the known one stays whole.
  if (!known || ADDRESS.every((field) => isOpen(draft?.[field]))) return known;
  return { ...known, ...Object.fromEntries(ADDRESS.map((field) => [field, undefined])) };
}

/** What the customer has entered last, over what the exchange knows. */
export function latestOf(record: PerpsKYCRecord, draft: PerpsKYCRecord | undefined): PerpsKYCRecord {
  // The rejected account is removed before the draft is laid on top, so a new account from the
  // draft is kept. Doing it after the merge could remove that one too. Without futures data in the
  // draft, the known part is used as it is.
  const known = withoutRejectedBank(record.kyc_futures);
  return {
    kyc_data: fill(draft?.kyc_data, withoutAddress(record.kyc_data, draft?.kyc_data)),
    kyc_futures: draft?.kyc_futures ? fill(draft.kyc_futures, known) : known,
  };
}

/** What of a record stands for an entry of a list. */
export const storedChoices = ({ kyc_data, kyc_futures }: PerpsKYCRecord): Partial<Record<keyof Choices, string>> => ({
  marital_status: kyc_data?.marital_status,
  current_occupation: kyc_data?.current_occupation,
  average_annual_income: kyc_data?.average_annual_income,
  source_of_fund: kyc_data?.source_of_fund,
  usage_purpose: kyc_data?.usage_purpose,
  house_ownership_status: kyc_futures?.house_ownership_status,
  emergency_relation: kyc_futures?.emergency_relation,
});

/**
 * Has to match an entry of the marital status list; if `find` knows no such entry, the field just
 * starts open.
 */
const K_DEFAULT_MARITAL_STATUS_ID = 'BELUM KAWIN';

/** What the form begins with. */
export function answersOf(latest: PerpsKYCRecord, find: Find): Partial<Answers> {
  const { kyc_data = {}, kyc_futures } = latest;
  // A draft carries the status drafted, and the merge puts it over the record's own, so having a
  // draft is enough. With any other status or none, the futures part is ignored and its fields
  // start empty or with their defaults, while `kyc_data` is still used.
  const isBegun = kyc_futures?.status === 'drafted' || kyc_futures?.status === 'rejected';
  const futures = isBegun ? kyc_futures : undefined;
  // Gets the filtered `futures`, not `kyc_futures`, so that house ownership and emergency relation
  // follow the same condition.
  const stored = storedChoices({ kyc_data, kyc_futures: futures });
  // The `??` replaces only a missing value. A stored false for `investment_experience` stays false
  // and finds "tidak", although the usual answer there is yes.
  const yesNo = (field: 'investment_experience' | 'gov_related_member' | 'have_bankrupt_before', usual: boolean) =>
    find(field, (futures?.[field] ?? usual) ? 'ya' : 'tidak');
  // Open texts start as '' and open choices as undefined; the rules treat both as missing. The
  // country uses `||`, so a stored empty text also falls back to the default. A bank without a
  // name counts as not chosen, and its stored code returns as the `bank_id` inside `bank`.
  return {
    marital_status:
      find('marital_status', stored.marital_status) ?? find('marital_status', K_DEFAULT_MARITAL_STATUS_ID),
    spouse_name: futures?.spouse_name ?? '',
    investment_experience: yesNo('investment_experience', true),
    gov_related_member: yesNo('gov_related_member', false),
    have_bankrupt_before: yesNo('have_bankrupt_before', false),
    mother_maiden_name: kyc_data.mother_maiden_name ?? '',
    dob: readBirthDate(kyc_data.dob) ?? '',
    pob: kyc_data.pob ?? '',
    gender: kyc_data.gender ?? '',
    current_country: kyc_data.current_country || K_DEFAULT_COUNTRY,
    current_province: kyc_data.current_province ?? '',
    current_city: kyc_data.current_city ?? '',
    current_district: kyc_data.current_district ?? '',
    current_address: kyc_data.current_address ?? '',
    current_zip: kyc_data.current_zip ?? '',
    house_ownership_status: find('house_ownership_status', stored.house_ownership_status),
    emergency_relation: find('emergency_relation', stored.emergency_relation),
    emergency_full_name: futures?.emergency_full_name ?? '',
    emergency_phone_number: futures?.emergency_phone_number?.replace(/^\+62/, '') ?? '',
    current_occupation: find('current_occupation', stored.current_occupation),
    current_occupation_company_name: futures?.current_occupation_company_name ?? '',
    current_occupation_company_address: futures?.current_occupation_company_address ?? '',
    average_annual_income: find('average_annual_income', stored.average_annual_income),
    source_of_fund: find('source_of_fund', stored.source_of_fund),
    usage_purpose: find('usage_purpose', stored.usage_purpose),
    bank: futures?.bank_name ? { name: futures.bank_name, bank_id: futures.bank_code ?? '' } : undefined,
    bank_account_number: futures?.bank_account_number ?? '',
    bank_id: futures?.bank_id ?? '',
  };
}
