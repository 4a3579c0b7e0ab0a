/*
 * Asks for occupation, income, source of funds and purpose, each picked from the loaded choices
 * and written to the form that the pages share. The chosen occupation decides whether the
 * company's name and address are asked for as well.
 */
import { ChoiceField, TextField } from 'modules/identity/ekyc/form/public';
import { useFormWatch } from 'modules/shared/form/form';
import { useTranslation } from 'packages/i18n';
import type { Answers } from '../answers';
import type { Choices } from '../choices';
import { known, type PageProps, VerificationPage } from '../VerificationPage';

/**
 * Finds the search text anywhere in the name, in upper or lower case and without the spaces around
 * it: " TEACH " finds "School teacher". A search of nothing but spaces finds every option.
 */
const contains = ({ name }: { name: string }, search: string) =>
  name.toLowerCase().includes(search.trim().toLowerCase());

/** What the customer lives on. */
export function JobPage({ choices, ...page }: PageProps & { choices: Choices }) {
  const { t } = useTranslation();
  // Watched rather than read once, so that the page renders again when another occupation is
  // chosen. The two company fields follow its need_detail flag; while no occupation is chosen
  // there is no flag, and they stay hidden.
  const occupation = useFormWatch<Answers, 'current_occupation'>({ name: 'current_occupation' });
  return (
    <VerificationPage {...page}>
      <ChoiceField
        name="current_occupation"
        label={t('pro.futures.kyc.info.current_occupation.label')}
        of={known(choices.current_occupation)}
        hasSearch
        list={{ filterData: contains }}
        testID="dropdown-current-occupation"
      />
      {occupation?.need_detail ? (
        <>
          <TextField
            name="current_occupation_company_name"
            label={t('pro.futures.kyc.info.company.label')}
            autoCapitalize="words"
            testID="input-current-occupation-company-name"
          />
          <TextField
            name="current_occupation_company_address"
            label={t('pro.futures.kyc.info.company_address.label')}
            autoCapitalize="words"
            testID="input-current-occupation-company-address"
          />
        </>
      ) : null}
      <ChoiceField
        name="average_annual_income"
        label={t('pro.futures.kyc.info.income.label')}
        of={known(choices.average_annual_income)}
        testID="dropdown-average-annual-income"
      />
      <ChoiceField
        name="source_of_fund"
        label={t('kyc.info.source_income.label')}
        placeholder={t('kyc.choose_income.title')}
        of={known(choices.source_of_fund)}
        testID="dropdown-source-of-fund"
      />
      <ChoiceField
        name="usage_purpose"
        label={t('kyc.info.creation_purpose.label')}
        of={known(choices.usage_purpose)}
        testID="dropdown-usage-purpose"
      />
    </VerificationPage>
  );
}
