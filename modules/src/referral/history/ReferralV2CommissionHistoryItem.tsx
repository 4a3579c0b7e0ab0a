/*
 * Draws one history entry as a pressable row with an icon, a label, a signed rupiah amount and
 * sometimes a small badge under it. The entry's type, and for a claim its status too, picks a look
 * from the tables, and the look's colour in turn helps to decide on the badge. A press logs an
 * event and opens the detail page that fits the entry. The isMainWallet flag changes the sign, the
 * badge and the hiding of the amount, so one row serves two histories.
 */
import dayjs from 'dayjs';
import { BalanceText } from 'modules/coins/public';
import { useTranslation } from 'packages/i18n';
import { Claim, Referral, ReferralBonus } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_REFERRAL_V2_CLICK_HISTORY_ITEM } from 'packages/tracking/events';
import { getDateFromEpoch } from 'packages/utils/dates';
import { formatNumber } from 'packages/utils/formatAmount';
import { memo } from 'react';
import type { ReferralHistoryEntry } from './queries';

type Look = { icon: IconComponent; color: ColorToken; label: string };

/**
 * Claim statuses with a look of their own; failed and rejected share theirs. Typing the values as
 * possibly undefined makes the lookup below provide a fallback.
 */
const claims: Record<string, Look | undefined> = {
  success: { icon: Claim, color: 'productPrimary', label: 'transaction.referral_commission.success' },
  failed: { icon: Claim, color: 'alertDanger', label: 'referral_v4.history.detail.commission_failed.label' },
  rejected: { icon: Claim, color: 'alertDanger', label: 'referral_v4.history.detail.commission_failed.label' },
};
const pendingClaim: Look = { icon: Claim, color: 'alertWarning', label: 'transaction.referral_commission.pending' };
/**
 * The Record over the entry types makes the compiler demand a look for each new type. The values
 * are functions so that a claim can read its status while the others ignore it.
 */
const looks: Record<ReferralHistoryEntry['type'], (status?: string) => Look> = {
  commission: () => ({
    icon: Referral,
    color: 'productPrimary',
    label: 'referral_v4.history.detail.commission_incoming.label',
  }),
  staking: () => ({
    icon: ReferralBonus,
    color: 'inkPrimary',
    label: 'referral_v2.commission_detail.title.staking_bonus',
  }),
  // A claim with no status, or with one that the table lacks, shows as pending and claims neither
  // success nor failure.
  claimed: (status = '') => claims[status] ?? pendingClaim,
};

type Props = ReferralHistoryEntry & {
  /**
   * Position of the day and of the entry within it, used for test IDs only.
   */
  groupIndex?: number;
  groupItemIndex?: number;
  /** In the history of the rupiah wallet, where a claim is what came in. */
  isMainWallet?: boolean;
};

/** One entry of a history of commissions. */
export const ReferralV2CommissionHistoryItem = memo(function ReferralV2CommissionHistoryItem({
  type,
  amount,
  date,
  claimed,
  commission,
  groupIndex = 0,
  groupItemIndex = 0,
  isMainWallet = false,
}: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { logEvent } = useTracking();
  // The table covers each declared type, so the optional call matters only for a value outside
  // them at run time. Such an entry draws nothing instead of throwing.
  const look = looks[type]?.(claimed?.status);
  // Hooks have to stay above this return, or their number would differ between renders.
  if (!look) return null;

  const { icon: Icon, color, label } = look;
  const place = `${groupIndex}-${groupItemIndex}`;
  // A failed claim is recognised by its danger colour, so a new colour in the claims table would
  // also change who gets a badge. Commissions have one in both histories, staking bonuses in
  // neither, and claims in the main wallet none.
  const hasBadge = type === 'commission' || (type === 'claimed' && color === 'alertDanger' && !isMainWallet);
  // The number of trades behind a commission; with 12 of them the badge text is filled with 12.
  const trades = commission?.total_transaction;

  // The detail pages for commission and staking get the date as the raw epoch number that
  // identifies the day, while the log gets it as ISO text with the time zone offset.
  const open = () => {
    const at = dayjs(getDateFromEpoch(date)).format();
    logEvent(K_TRACKING_DOVRA_REFERRAL_V2_CLICK_HISTORY_ITEM, { amount, date: at, type });
    if (type === 'commission') void navigationService.navigate('ReferralCommissionDetailScreen', { date });
    if (type === 'staking') void navigationService.navigate('ReferralStakingBonusDetailScreen', { date });
    // Tests for the claim's details and not for the type, since they hold the transaction ID that
    // the page needs.
    if (claimed) void navigationService.navigate('TransactionDetailScreen', { transactionId: claimed.transaction_id });
  };
  // The sign depends on whose balance is shown. A claim leaves the commission balance and reads '-
  // Rp', yet the same claim arrives in the rupiah wallet and reads '+ Rp' there. Commissions and
  // bonuses have a plus in both.
  return (
    <TouchableHighlight borderRadius="none" onPress={open} testID={`btn-referral-history-item-${place}`}>
      <Box flexDirection="row" alignItems="center" gap="s" minHeight={64} px="m" py="s">
        <Box testID={`img-referral-history-list-item-icon-${place}`}>
          <Icon width={24} height={24} color={colors[color]} aria-hidden />
        </Box>
        <Text flex={1} fontFamily="Inter-SemiBold" testID={`lbl-referral-history-list-item-description-${place}`}>
          {t(label)}
        </Text>
        <Box alignItems="flex-end" gap="xxxs">
          <BalanceText
            // In the history of the wallet it hides as all others do there.
            enableObfuscation={isMainWallet}
            fontFamily="Inter-SemiBold"
            testID={`lbl-referral-history-list-item-amount-${place}`}
          >
            {`${type === 'claimed' && !isMainWallet ? '-' : '+'} Rp ${formatNumber(amount)}`}
          </BalanceText>
          {hasBadge && (
            <Text
              variant="label12"
              color="inkTertiary"
              numberOfLines={1}
              testID={`lbl-referral-history-list-item-badge-${place}`}
            >
              {trades
                ? t('referral_v2.commission_summary.referral_commission_transaction', { transaction_number: trades })
                : t('history.detail.label.balance_not_deducted')}
            </Text>
          )}
        </Box>
      </Box>
    </TouchableHighlight>
  );
});
