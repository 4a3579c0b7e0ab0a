/*
 * Turns the saved draft into titled rows of label and answer for the confirmation screen.
 * cardSummary builds its sections from fixed fields, and passportSummary takes the first two of
 * them by position, so their order matters to both. The screen passes titles and labels through t,
 * while the answers are shown as they are.
 */
import { getMonthName } from 'packages/utils/dates';
import type { BirthDate } from '../../birthDate';
import type { IdentityDraft, IdentityType } from '../../ekyc/draft/draft';

/** "05 Jan 1990", in both languages. */
function dayOf(birthDate: BirthDate) {
  // '05-01-1990' gives day '05', month '01' and year '1990'. The month is passed on as 1 - 1 = 0,
  // counted from zero; the day stays a string and so keeps its leading zero.
  const [day, month, year] = birthDate.split('-');
  return `${day} ${getMonthName(Number(month) - 1, 'en')} ${year}`;
}

/**
 * An answer may be undefined. The card summary keeps such a row, with its label and no text; the
 * passport summary drops it.
 */
type Section = { title: string; answers: [label: string, answer: string | undefined][] };

/** All that the customer is about to declare as true, by the keys of its titles and labels. */
export const summaryOf = (draft: IdentityDraft = {}, paper: IdentityType = 'KTP'): Section[] =>
  paper === 'KTP' ? cardSummary(draft) : passportSummary(draft);

/** Nobody has asked for more. */
const passportSummary = (draft: IdentityDraft): Section[] =>
  ['kyc.identity.title.data_verification', 'kyc.personal_address.address.label'].map((title, index) => {
    // The index ties the two titles to sections 0 and 1 of cardSummary, personal data and address.
    // A section put before them would land under the wrong title, and the ! holds only while there
    // are at least as many sections there as titles here.
    const { answers } = cardSummary(draft)[index]!;
    return {
      title,
      answers: answers
        .filter(([, answer]) => answer)
        .map(([label, answer]) => [label === NUMBER ? 'kyc.form.passport_number.label' : label, answer]),
    };
  });

/**
 * Shared so that passportSummary can find the row of the number by its label and rename it. It may
 * stand below that function because it is read only when the function runs, after the module has
 * loaded.
 */
const NUMBER = 'kyc.form.nik.label';

/**
 * Sections two and three use the same labels, first for the plain address fields, then for the
 * current_ ones; within a section no label is repeated. Of the marital status only the name of an
 * object is shown: a bare string leaves the answer undefined.
 */
const cardSummary = (draft: IdentityDraft): Section[] => [
  {
    title: 'kyc.identity.title.data',
    answers: [
      [NUMBER, draft.id_number],
      ['kyc.form.full_name.label', draft.fullname],
      ['kyc.info.place_of_birth.label', draft.pob],
      ['kyc.form.dob.label', draft.dob && dayOf(draft.dob)],
    ],
  },
  {
    title: 'kyc.identity.title.address',
    answers: [
      ['kyc.personal_address.country.label', draft.country],
      ['kyc.personal_address.province.label', draft.province],
      ['kyc.personal_address.city.label', draft.city],
      ['kyc.personal_address.district.label', draft.district],
      ['kyc.personal_address.address.label', draft.address],
    ],
  },
  {
    title: 'kyc.form.address.label',
    answers: [
      ['kyc.personal_address.country.label', draft.current_country],
      ['kyc.personal_address.province.label', draft.current_province],
      ['kyc.personal_address.city.label', draft.current_city],
      ['kyc.personal_address.district.label', draft.current_district],
      ['kyc.personal_address.address.label', draft.current_address],
    ],
  },
  {
    title: 'Informasi Pribadi Lainnya',
    answers: [
      ['pro.futures.kyc.info.maiden_name.label', draft.mother_maiden_name],
      [
        'pro.futures.kyc.info.marital_status.label',
        typeof draft.marital_status === 'object' ? draft.marital_status.name : undefined,
      ],
      ['kyc.form.occupation.label', draft.current_occupation],
      ['kyc.info.source_income.label', draft.source_of_fund],
      ['kyc.info.income.label', draft.average_annual_income],
      ['kyc.info.creation_purpose.label', draft.usage_purpose],
    ],
  },
];
