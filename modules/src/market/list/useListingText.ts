import dayjs from 'dayjs';
import { useTranslation } from 'packages/i18n';
import { writeDate } from 'packages/utils/writeDate';

/** When trading of an announced coin opens, in the device's own time. */
export function useListingText(date: string | undefined): string {
  const { t } = useTranslation();
  const opening = dayjs(date ?? null);
  return opening.isValid()
    ? t('home.upcoming_listing.label', { date: writeDate(opening, 'DD MMM'), time: opening.format('HH:mm') })
    : t('market.upcoming.label');
}
