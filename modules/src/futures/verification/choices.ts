/*
 * Loads the option lists of the form and gives back a lookup that turns a stored text into one of
 * their options. The lists are first asked for in the app's language. Only when a stored text is
 * unknown there are the same lists loaded in the other language, and what is found in them is
 * carried back by its id.
 */
import {
  findOption,
  type KYCOption,
  type ListSettings,
  useQueryAverageAnnualIncomes,
  useQueryDictionary,
  useQueryMaritalStatuses,
  useQueryOccupations,
  useQuerySourceOfFunds,
  useQueryUsagePurposes,
} from 'modules/identity/ekyc/form/public';
import { useTranslation } from 'packages/i18n';
import { combineQueries, type QueryState } from 'packages/network';

/** What the form offers to choose from, by field. */
export type Choices = Record<
  | 'marital_status'
  | 'current_occupation'
  | 'average_annual_income'
  | 'source_of_fund'
  | 'usage_purpose'
  | 'house_ownership_status'
  | 'emergency_relation'
  | 'investment_experience'
  | 'gov_related_member'
  | 'have_bankrupt_before'
  | 'gender',
  KYCOption[]
>;

/**
 * Queries and callback parameters match by position alone. As the fields of Choices share one
 * type, the compiler notices no swap: add or move a list in both places.
 */
const useQueryLists = (settings?: ListSettings): QueryState<Choices> =>
  combineQueries(
    [
      useQueryMaritalStatuses(settings),
      useQueryOccupations(settings),
      useQueryAverageAnnualIncomes(settings),
      useQuerySourceOfFunds(settings),
      useQueryUsagePurposes(settings),
      useQueryDictionary('house_ownership_status', settings),
      useQueryDictionary('emergency_relation', settings),
      useQueryDictionary('investment_exp', settings),
      useQueryDictionary('gov_related_member', settings),
      useQueryDictionary('have_bankrupt_before', settings),
      useQueryDictionary('gender', settings),
    ],
    (
      marital_status,
      current_occupation,
      average_annual_income,
      source_of_fund,
      usage_purpose,
      house_ownership_status,
      emergency_relation,
      investment_experience,
      gov_related_member,
      have_bankrupt_before,
      gender,
    ) => ({
      marital_status,
      current_occupation,
      average_annual_income,
      source_of_fund,
      usage_purpose,
      house_ownership_status,
      emergency_relation,
      investment_experience,
      gov_related_member,
      have_bankrupt_before,
      gender,
    }),
  );

/** Finds what a record names, by id or by name. */
export type Find = (field: keyof Choices, text?: string) => KYCOption | undefined;

/**
 * The lists in the app's language. Identity records name some choices in the language that the customer read at that time:
 * what is unknown here is looked up in the other one.
 */
export function useQueryChoices(stored: Partial<Record<keyof Choices, string>> | undefined) {
  const { i18n } = useTranslation();
  const own = useQueryLists();
  const findOwn: Find = (field, text) => findOption(own.data?.[field], text);
  // Stays false until the app's own lists have arrived, so the other ones aren't asked for too
  // early. Empty texts don't count as unknown.
  const isAnyUnknown =
    own.data !== undefined &&
    Object.entries(stored ?? {}).some(([field, text]) => text && !findOwn(field as keyof Choices, text));
  const other = useQueryLists({ language: i18n.language === 'en' ? 'id' : 'en', enabled: isAnyUnknown });
  // A name found only in the other language, say under id 3, is looked up again as 3 in the app's
  // own lists, so the option returned is one that the form offers.
  const find: Find = (field, text) => findOwn(field, text) ?? findOwn(field, findOption(other.data?.[field], text)?.id);
  // With nothing unknown, a finished result of null takes the place of the other lists, which are
  // then never asked for and must not be waited for.
  const needed: QueryState<Choices | null> = isAnyUnknown ? other : { data: null, isError: false };
  return combineQueries([own, needed], (choices, _other) => ({ choices, find }));
}
