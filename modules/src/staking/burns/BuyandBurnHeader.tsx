/*
 * Shows a burn that has a date but no rupiah amount yet, with its distance from now, and fetches
 * that burn itself, so a page can place it without props.
 */
import { useFormatDistance } from 'modules/shared/screen/useFormatDistance';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { writeDate } from 'packages/utils/writeDate';
import { useQueryBuyAndBurn } from '../content';

/** When tokens will be burned next, where that is known. */
export function BuyandBurnHeader() {
  const { t } = useTranslation();
  const formatDistance = useFormatDistance();
  // The empty default lets the destructuring run while there is no data, and `next` is then
  // undefined.
  const { data: [next] = [] } = useQueryBuyAndBurn({ _limit: 1, isAmountInIDRNull: true });
  // Nothing is drawn while loading, after a failed first load, or when no burn is planned.
  if (!next?.Date) return null;
  const date = new Date(next.Date);
  return (
    <Box flexDirection="row" alignItems="center" bg="canvasSecondary" borderRadius="s" px="m" py="s">
      <Text flex={1} variant="label14">
        {t('dvq.landing.benefits.next_burn\r\n')}
      </Text>
      <Box alignItems="flex-end">
        <Text variant="label14" fontFamily="Inter-SemiBold">
          {writeDate(date, 'DD MMMM YYYY')}
        </Text>
        <Text variant="label12" color="inkTertiary">
          {formatDistance(date, Date.now())}
        </Text>
      </Box>
    </Box>
  );
}
