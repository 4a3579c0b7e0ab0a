/*
 * Sets out the pages of the form as data: their order, the step and title shown for each, and the
 * answers that each asks for. The type of page names is drawn from the same list, so a page is
 * added or renamed here alone.
 */
import type { Answers } from './answers';

/**
 * Pages that share a step repeat its number: the first three are step 1 and the last two step 4,
 * so seven pages make four steps.
 */
type Step = { name: string; stepNumber: number; titleKey: string; formFields: (keyof Answers)[] };

/** The pages in their order. Several can belong to one step. */
export const K_PERPS_KYC_FORM_STEPS = [
  {
    name: 'personal-info-complete-data',
    stepNumber: 1,
    titleKey: 'pro.futures.kyc.complete_info.title',
    formFields: [
      'marital_status',
      'spouse_name',
      'investment_experience',
      'gov_related_member',
      'have_bankrupt_before',
      'mother_maiden_name',
    ],
  },
  {
    name: 'personal-info-kyc-missing-data',
    stepNumber: 1,
    titleKey: 'pro.futures.kyc.complete_info.title',
    formFields: ['dob', 'gender', 'pob'],
  },
  {
    name: 'residential-info',
    stepNumber: 1,
    titleKey: 'pro.futures.kyc.residential_info.title',
    formFields: [
      'current_country',
      'current_province',
      'current_city',
      'current_district',
      'current_address',
      'current_zip',
      'house_ownership_status',
    ],
  },
  {
    name: 'emergency-contact',
    stepNumber: 2,
    titleKey: 'pro.futures.kyc.emergency_contact.title',
    formFields: ['emergency_relation', 'emergency_full_name', 'emergency_phone_number'],
  },
  {
    name: 'job-info',
    stepNumber: 3,
    titleKey: 'pro.futures.kyc.occupation.title',
    formFields: [
      'current_occupation',
      'current_occupation_company_name',
      'current_occupation_company_address',
      'average_annual_income',
      'source_of_fund',
      'usage_purpose',
    ],
  },
  {
    name: 'bank-account-info',
    stepNumber: 4,
    titleKey: 'pro.futures.kyc.bank_acc.title',
    formFields: ['bank', 'bank_account_number'],
  },
  { name: 'tnc-agreement', stepNumber: 4, titleKey: 'pro.futures.kyc.tnc.page_title', formFields: [] },
] as const satisfies Step[];

/**
 * A union of the literal names, which "as const" preserves; with a plain Step[] annotation it
 * would be any string.
 */
export type PerpsKYCPage = (typeof K_PERPS_KYC_FORM_STEPS)[number]['name'];
/**
 * The list always has a match, because PerpsKYCPage admits only names taken from it.
 */
export const stepOf = (page: PerpsKYCPage): Step => K_PERPS_KYC_FORM_STEPS.find(({ name }) => name === page)!;
