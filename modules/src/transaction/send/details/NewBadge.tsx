/*
 * Decides whether a listing still counts as new, and draws the small badge for it.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';

const DAYS = 14;

/** For two weeks, counted in whole days where the customer is. */
export function shouldShowNewBadge(listingDate: string | Date | undefined, now = Date.now()): boolean {
  // A missing date becomes NaN, and a comparison with NaN is false, so no badge shows.
  const listed = new Date(listingDate ?? Number.NaN);
  // Listed on 25 January at any hour, the badge ends as 8 February begins: Date carries day 39
  // over into the next month.
  return now < new Date(listed.getFullYear(), listed.getMonth(), listed.getDate() + DAYS).getTime();
}

export function NewBadge() {
  const { t } = useTranslation();
  return (
    <Box bg="dangerPrimary" borderRadius="xxs" px="xxxs" maxHeight={20}>
      <Text variant="label10" color="staticLight">
        {t('badge.new.title')}
      </Text>
    </Box>
  );
}
