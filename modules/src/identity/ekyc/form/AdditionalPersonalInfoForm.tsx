/*
 * Collects the last page of data for card holders: the mother's maiden name and five choices from
 * lists that the exchange supplies. The form starts from the draft, and `useKYCFormHandlers` gets
 * the form and `onNext` to handle the way on. Four of the choices are held as plain names, but the
 * marital status is held as the whole option. A draft may have that one as text, so an effect
 * swaps the text for the option as soon as the list is there.
 */
import { Form, useForm } from 'modules/shared/form/form';
import { useTranslation } from 'packages/i18n';
import type { QueryState } from 'packages/network';
import { useEffect } from 'react';
import { findOption } from '../../options/findOption';
import {
  useQueryAverageAnnualIncomes,
  useQueryMaritalStatuses,
  useQueryOccupations,
  useQuerySourceOfFunds,
  useQueryUsagePurposes,
} from '../../options/queries';
import { readDraft } from '../draft/draft';
import { type FormFrame, FormWithContinue } from './FormWithContinue';
import { ChoiceField, TextField } from './fields';
import { type AdditionalInfo, additionalInfoRules } from './rules';
import { useKYCFormHandlers } from './useKYCFormHandlers';

/**
 * Turns a list of options into a list of names and leaves the rest of the query as it is, so that
 * loading and failure still reach `ChoiceField`. While there is no data it stays undefined, which
 * keeps the picker disabled.
 */
const namesOf = (query: QueryState<{ name: string }[]>): QueryState<string[]> => ({
  ...query,
  data: query.data?.map(({ name }) => name),
});

/** What the rules for exchanges ask beyond the identity card. */
export function AdditionalPersonalInfoForm({ frame, onNext }: { frame: FormFrame; onNext: () => void }) {
  const { t } = useTranslation();
  // Text fields fall back to an empty string, while the marital status stays undefined when
  // unknown. The cast on it only quiets the type: at run time it may still be a string, which the
  // effect below deals with.
  const draft = readDraft();
  const form = useForm<AdditionalInfo>({
    schema: additionalInfoRules,
    mode: 'onChange',
    defaultValues: {
      mother_maiden_name: draft?.mother_maiden_name ?? '',
      marital_status: draft?.marital_status as AdditionalInfo['marital_status'] | undefined,
      current_occupation: draft?.current_occupation ?? '',
      source_of_fund: draft?.source_of_fund ?? '',
      average_annual_income: draft?.average_annual_income ?? '',
      usage_purpose: draft?.usage_purpose ?? '',
    },
  });
  const { handleSubmit } = useKYCFormHandlers({ form, onNext });
  // Kept in a variable, unlike the other queries, because both the effect and the field need it.
  const maritalStatuses = useQueryMaritalStatuses();

  const { getValues, setValue } = form;
  // Runs on mount and again when the list changes, since the list mostly arrives after the first
  // render. Setting the value changes none of the dependencies, so the effect doesn't set itself
  // off again.
  useEffect(() => {
    const status: unknown = getValues('marital_status');
    // Only text is looked up. If the draft says "Married" and the list has a match, the form gets
    // that option; once it holds an option, a later load of the list leaves the customer's choice
    // alone.
    const option = typeof status === 'string' ? findOption(maritalStatuses.data, status) : undefined;
    // Without a match the text stays in the form as it was.
    if (option) setValue('marital_status', option);
  }, [maritalStatuses.data, getValues, setValue]);

  return (
    <Form {...form}>
      <FormWithContinue frame={frame} onSubmit={handleSubmit}>
        <TextField
          name="mother_maiden_name"
          label={t('pro.futures.kyc.info.maiden_name.label')}
          placeholder={t('pro.futures.kyc.info.placeholder.spouse_name')}
          autoCapitalize="words"
          testID="input-mother-maiden-name"
        />
        <ChoiceField
          name="marital_status"
          label={t('pro.futures.kyc.info.marital_status.label')}
          of={maritalStatuses}
          testID="input-marital-status"
        />
        <ChoiceField
          name="current_occupation"
          label={t('kyc.form.occupation.label')}
          placeholder={t('kyc.choose_occupation.title')}
          of={namesOf(useQueryOccupations())}
          hasSearch
          testID="input-current-occupation"
        />
        <ChoiceField
          name="source_of_fund"
          label={t('kyc.info.source_income.label')}
          placeholder={t('kyc.choose_income.title')}
          of={namesOf(useQuerySourceOfFunds())}
          testID="input-source-of-fund"
        />
        <ChoiceField
          name="average_annual_income"
          label={t('kyc.info.income.label')}
          placeholder={t('kyc.annual_income.title')}
          of={namesOf(useQueryAverageAnnualIncomes())}
          testID="input-average-annual-income"
        />
        <ChoiceField
          name="usage_purpose"
          label={t('kyc.info.creation_purpose.label')}
          placeholder={t('kyc.account_purpose.title')}
          of={namesOf(useQueryUsagePurposes())}
          testID="input-usage-purpose"
        />
      </FormWithContinue>
    </Form>
  );
}
