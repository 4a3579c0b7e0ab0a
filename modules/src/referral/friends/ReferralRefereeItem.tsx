/*
 * Draws one row of the friend list: a circle with an initial, the username above the date of
 * joining and, if the caller wants it, a label on whether the friend has traded. It keeps no state
 * and fetches nothing, and the index serves only to build test IDs.
 */
import dayjs from 'dayjs';
import { getInitial } from 'modules/shared/avatar/getInitial';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import type { Referee } from './queries';

type Props = { data: Referee; index: number; showTransactionInfo: boolean };

/** One friend: who, since when, and whether they have traded. */
export function ReferralRefereeItem({ data, index, showTransactionInfo }: Props) {
  const { t } = useTranslation();
  // The circle is hidden from screen readers, as the full username follows it. The username may
  // take two lines before it is cut. The date is put day first in the device's time zone, so 5
  // March 2024 reads 'Referred at 05/03/24'.
  return (
    <Box flexDirection="row" alignItems="center" gap="s" px="m" py="s" testID={`referral-referee-item-${index}`}>
      <Box
        width={32}
        height={32}
        borderRadius="full"
        bg="canvasSecondary"
        alignItems="center"
        justifyContent="center"
        aria-hidden
      >
        <Text
          variant="label12"
          fontFamily="Inter-SemiBold"
          color="productPrimary"
          testID={`lbl-referral-detail-fr-ava-${index}`}
        >
          {getInitial(data.username)}
        </Text>
      </Box>
      <Box flex={1}>
        <Text
          variant="label14"
          fontFamily="Inter-SemiBold"
          numberOfLines={2}
          testID={`lbl-referral-detail-fr-username-${index}`}
        >
          {data.username}
        </Text>
        <Text variant="label12" color="inkTertiary" testID={`lbl-referral-detail-fr-referred-at-${index}`}>
          {`Referred at ${dayjs(data.referred_at).format('DD/MM/YY')}`}
        </Text>
      </Box>
      {showTransactionInfo && (
        <Text
          variant="label12"
          color={data.has_traded ? 'inkPrimary' : 'inkSecondary'}
          testID={`lbl-referral-detail-fr-tx-info-${index}`}
        >
          {t(data.has_traded ? 'referral.details.friend.trade.label' : 'referral.details.friend.no_trade.label')}
        </Text>
      )}
    </Box>
  );
}
