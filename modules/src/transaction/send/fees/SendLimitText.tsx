/*
 * Shows what remains of a token's daily quota, as plain text or as a button that opens an
 * explanation. The numbers come from the query for the token's symbol, the names, decimals and
 * colour from the wallet. Wrapped in memo, it skips its parent's renders while the props stay the
 * same.
 */
import type { SupportedCurrency } from 'modules/coins/public';
import { getReadibilityColor } from 'modules/shared/cards/getReadibilityColor';
import { PopupService } from 'packages/components';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { formatNumber } from 'packages/utils/formatAmount';
import { memo } from 'react';
import { useQuerySendLimit } from './queries';

type Props = {
  /** The token's symbol on its network. */
  currency: string;
  wallet: SupportedCurrency;
  /** Stands on the currency's colour instead of the canvas. */
  adjustColorBasedOnWallet?: boolean;
  /** A press explains the limit. */
  showPopupOnPress?: boolean;
};

/** What may still leave today; nothing where there is no limit. */
export const SendLimitText = memo(function SendLimitText({
  currency,
  wallet,
  adjustColorBasedOnWallet = false,
  showPopupOnPress = false,
}: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The empty default lets the names be taken out before the data has arrived.
  const { data: { daily_quota, remaining_quota } = {} } = useQuerySendLimit(currency);
  if (!daily_quota || !remaining_quota) return null;
  // The text colour is chosen for what lies behind it, so the flag has to match where the caller
  // puts the text.
  const color = getReadibilityColor(adjustColorBasedOnWallet ? wallet.color : colors.canvasPrimary, { colors });
  // Zero decimals fall back to K_MAX_DP_WALLET as well, since || passes over 0.
  const value = formatNumber(remaining_quota, wallet.decimal_point || K_MAX_DP_WALLET);
  // The popup names the whole quota and the text the rest of it: with 4 left of 10, the text says
  // 4 and the popup 10.
  const explain = () =>
    void PopupService.show({
      title: t('send.limit.helper.title'),
      description: t('send.limit.helper.desc', {
        currency: wallet.currencyGroup,
        value: formatNumber(daily_quota, wallet.decimal_point || K_MAX_DP_WALLET),
      }),
      confirmText: t('onboarding.button.understand'),
      showCancel: false,
    });
  const text = (
    <Text variant="label12" fontFamily="Inter-SemiBold" style={{ color }}>
      {t('send.\u200bremaining_limit.label', { currency: wallet.currencySymbol, value })}
    </Text>
  );
  if (!showPopupOnPress) return text;
  return (
    <TouchableOpacity onPress={explain} hitSlop={12}>
      <Box flexDirection="row" alignItems="center" gap="xxxs">
        {text}
        <HelpOutline width={13} height={13} color={color} aria-hidden />
      </Box>
    </TouchableOpacity>
  );
});
