/*
 * Collects the names in the current language, at the same indexes, 0 to 11, as dayjs months.
 */
import { useTranslation } from 'packages/i18n';
import { getMonthName } from 'packages/utils/dates';

/** From January to December. */
export function useMonthShortNames(): string[] {
  const { i18n } = useTranslation();
  return Array.from({ length: 12 }, (_, month) => getMonthName(month, i18n.language)!);
}
