import { useTranslation } from 'packages/i18n';
import { distanceInWords } from 'packages/utils/timeInWords';

/** How far two moments are apart, in the customer's words. */
export function useFormatDistance() {
  const { language } = useTranslation().i18n;
  return (one: number | Date, other: number | Date) => distanceInWords(one, other, language);
}
