import { useTranslation } from 'packages/i18n';
import { getDateFromEpoch, getMonthName } from 'packages/utils/dates';

/** "5 Aug 2026" or "5 August 2026" for a moment in whole seconds. */
export function useDayText() {
  const language = useTranslation().i18n.language;
  return (seconds: number, isLong = false) => {
    const day = new Date(getDateFromEpoch(seconds));
    return `${day.getDate()} ${getMonthName(day.getMonth(), language, isLong)} ${day.getFullYear()}`;
  };
}
