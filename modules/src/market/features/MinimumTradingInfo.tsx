/*
 * Shows the smallest purchase of a coin as a strip that can be pressed when there is something to
 * explain. Two queries feed it: the minimum, which is shown, and the latest price, which only
 * decides whether that minimum buys less than one whole coin. If it does, the strip gets a help
 * icon and a press opens a popup.
 */
import { formatRupiah, type SupportedCurrency, useQueryMarketTickers } from 'modules/coins/public';
import { priceText } from 'modules/prices/public';
import { Figure } from 'modules/shared/states/Figure';
import { PopupService } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { Help } from 'packages/icons';
import { Box, Text, TouchableHighlight } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils';
import { bn } from 'packages/utils/bn';
import { MinimumTradingImage } from './MinimumTradingImage';
import { useQueryMinTrade } from './minTrade';

type Props = {
  wallet: SupportedCurrency;
  /** It can leave the exchange. */
  isWalletAbleSendBlockchain: boolean;
};

/** How little of a coin can be bought; says more where that is less than a whole one. */
export function MinimumTradingInfo({ wallet: { currencyGroup, name }, isWalletAbleSendBlockchain }: Props) {
  const { t } = useTranslation();
  const minimum = useQueryMinTrade({ currencyGroup });
  const { data: tickers } = useQueryMarketTickers({ currencyGroup, enableRefetch: false });
  // Both sides are in rupiah. A minimum of 10000 is part of a coin at 1500000, but 20 coins at
  // 500, where there is nothing to explain. An equal price does not count as a part. A missing
  // price is taken as 0, so the strip stays plain text until the price is there.
  const isPartEnough = minimum.data !== undefined && bn(minimum.data).lt(tickers?.[0]?.latestPrice ?? 0);

  // Reads minimum.data without a check, which holds because the strip is disabled unless
  // isPartEnough, and that requires the minimum. Keep the two tied together. The popup gets the
  // figures as they are at the press.
  const explain = () =>
    void PopupService.show({
      showCancel: false,
      confirmText: t('onboarding.button.understand'),
      children: (
        <Box alignItems="center" pt="m">
          <MinimumTradingImage />
          <Text variant="h3" textAlign="center" mt="xxl" mb="xs" accessibilityRole="header">
            {t('minimum_transaction.popup.title', { token_name: name })}
          </Text>
          <Text textAlign="center" mb="m">
            {t('minimum_transaction.popup.desc', { minimum_purchase: formatRupiah(minimum.data!), token_name: name })}
          </Text>
        </Box>
      ),
    });

  // Role, press and help icon all follow isPartEnough, so a screen reader announces a button only
  // where a press does something.
  return (
    <TouchableHighlight
      bg="canvasStain"
      borderTopWidth={1}
      borderBottomWidth={1}
      borderColor="outline"
      borderRadius="none"
      minHeight={44}
      px="m"
      py="s"
      gap="xxs"
      justifyContent="center"
      // Without more to say it is a line of text.
      disabled={!isPartEnough}
      accessibilityRole={isPartEnough ? 'button' : 'none'}
      onPress={explain}
      testID="MinimumTradingInfo"
    >
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" columnGap="m">
        <Text variant="label12">{t('portfolio.label.minimum_transaction', { token_name: name })}</Text>
        <Box flexDirection="row" alignItems="center" gap="xxs">
          <Figure of={minimum} variant="label12" fontFamily="Inter-SemiBold" {...createTestProps('amount')}>
            {priceText}
          </Figure>
          {isPartEnough && <Help width={12} height={12} opacity={0.5} {...createTestProps('helpIcon')} />}
        </Box>
      </Box>
      {!isWalletAbleSendBlockchain && (
        <Text variant="label12" color="inkTertiary">
          {t('wallet.notice.dovra_only_token', { token_name: name })}
        </Text>
      )}
    </TouchableHighlight>
  );
}
