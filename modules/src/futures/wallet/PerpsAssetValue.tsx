/*
 * Draws the top of the futures wallet: the margin balance with its worth in rupiah, the margin
 * usage and, for a logged-in customer, the wallet balance and the unrealized profit or loss. The
 * amounts come from one margin query and are written in the asset that its total names, while the
 * rupiah line takes its rate from the pro store. Whoever isn't logged in gets an invitation to
 * sign up in place of the two rows. The label of the unrealized row is a button that opens a short
 * explanation.
 */
import { BalanceText, formatRupiah, TotalValue } from 'modules/coins/public';
import {
  getPercentageColor,
  isIndonesianRupiah,
  K_DEFAULT_TRANSFER_ASSET_PERPS,
  K_DEFAULT_USDT_DP,
  PRO_IDR_QUOTE,
  useProStore,
} from 'modules/pro/core/public';
import { composeReadablePriceBn, composeReadablePriceChange } from 'modules/pro/shared/public';
import { useBalanceObfuscation } from 'modules/shared/amount/balanceHiding';
import { useAuth } from 'packages/auth/useAuth';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons/HelpOutline';
import { navigationService } from 'packages/navigation';
import { hasNoAnswer } from 'packages/network';
import { BottomSheetService, Box, Button, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { Decimal } from 'packages/utils/bn';
import type { ReactNode } from 'react';
import { MarginUsageIndicator } from '../margin/MarginUsageIndicator';
import { usePerpsMargin } from '../margin/usage';

/** What the customer has in futures, with what open positions gain or lose. It lies on black, in both themes. */
export function PerpsAssetValue() {
  const { t } = useTranslation();
  const { isLoggedIn } = useAuth();
  // Hiding the text isn't enough. The colour of the unrealized amount follows the amount, so it
  // turns neutral below as well.
  const { isObfuscated } = useBalanceObfuscation();
  const margin = usePerpsMargin();
  // Undefined until the query has data, so each use below has to cope with that.
  const total = margin.data?.total;
  // Falls back to the default asset while there is no total, and for an empty name too, so the
  // prefix and the price lookup have an asset from the first render.
  const asset = total?.asset || K_DEFAULT_TRANSFER_ASSET_PERPS;
  // Shared by the margin balance and the wallet balance, which keeps their decimals and prefix
  // alike.
  const write = (value: Decimal) =>
    composeReadablePriceBn({ value, decimalPlaces: K_DEFAULT_USDT_DP, currencyPrefix: asset });
  // What both rows have in common. They rest on the same query, so they fail together. "as const"
  // keeps the literal types that the typed props ask for.
  const figure = {
    variant: 'label12',
    fontFamily: 'Inter-SemiBold',
    isError: hasNoAnswer(margin),
    enableObfuscation: true,
  } as const;
  // The unrealized amount is rounded to the same decimals for its colour and for its text. With
  // two decimals, 0.004 would count as 0 in both, and never be a zero in the colour of a profit.
  return (
    <Box p="m">
      <Box flexDirection="row" alignItems="flex-end" justifyContent="space-between" gap="s">
        <Box flexShrink={1}>
          <TotalValue
            of={{ ...margin, data: total?.marginBalance }}
            title={t('pro.futures.wallet.margin_balance.label')}
            format={write}
            ids={{ title: 'lbl-margin', total: 'lbl-margin-usdt', eye: 'btn-hide' }}
          />
          <InRupiah asset={asset} amount={total?.marginBalance} />
        </Box>
        <MarginUsageIndicator isObfuscated={isObfuscated} withProgressBar />
      </Box>
      {isLoggedIn ? (
        <Box mt="m" gap="xs">
          <Row
            label={
              <Text variant="label12" color="inkProSecondary" testID="lbl-wallet">
                {t('pro.futures.wallet_balance.label')}
              </Text>
            }
          >
            <BalanceText {...figure} testID="lbl-wallet-value">
              {total && write(total.walletBalance)}
            </BalanceText>
          </Row>
          <Row label={<UnrealizedPnL />}>
            <BalanceText
              {...figure}
              color={
                isObfuscated || !total
                  ? 'inkTertiary'
                  : getPercentageColor(total.unrealizedPnL.dp(K_DEFAULT_USDT_DP).toNumber())
              }
              testID="lbl-unrealized-value"
            >
              {total &&
                composeReadablePriceChange({
                  value: total.unrealizedPnL.dp(K_DEFAULT_USDT_DP),
                  decimalPlaces: K_DEFAULT_USDT_DP,
                  currencyPrefix: asset,
                })}
            </BalanceText>
          </Row>
        </Box>
      ) : (
        <PerpsWalletSignUpPrompt />
      )}
    </Box>
  );
}

/** Only once there is a price. */
function InRupiah({ asset, amount }: { asset: string; amount: Decimal | undefined }) {
  // The key is the asset followed by the quote. A pair that the market map doesn't hold gives
  // undefined, which the next line catches.
  const price = useProStore(({ market }) => market.market.get(asset + PRO_IDR_QUOTE)?.price);
  // Rupiah needs no conversion. A price of 0 counts as no price, but a balance of zero is a
  // Decimal object, hence truthy, and is still written. This return has to stay below the hook,
  // which must run on each render.
  if (isIndonesianRupiah(asset) || !price || !amount) return null;
  return (
    <BalanceText variant="label12" color="inkTertiary" enableObfuscation testID="lbl-margin-idr">
      {`≈ ${formatRupiah(amount.times(price).abs())}`}
    </BalanceText>
  );
}

/**
 * The label is a node and not a string, so that a row can take plain text or something to press.
 */
const Row = ({ label, children }: { label: ReactNode; children: ReactNode }) => (
  <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s">
    {label}
    {children}
  </Box>
);

/**
 * Stands outside the component, so it is the same function on each render. The close function that
 * the service gives is handed on, as the sheet's button has no other way to dismiss it.
 */
const explainUnrealizedPnL = () =>
  void BottomSheetService.show({ renderContent: ({ close }) => <PerpsUnrealizedPnLBottomSheet close={close} /> });

/**
 * The whole label is the button, with 12 points around it that also react. The icon is hidden from
 * screen readers, as it would add nothing to the text.
 */
function UnrealizedPnL() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="xxxs"
      hitSlop={12}
      onPress={explainUnrealizedPnL}
      testID="btn-unrealized-tooltip"
    >
      <Text variant="label12" color="inkProSecondary" testID="lbl-unrealized">
        {t('pro.futures.wallet.unrealized_pnl.label')}
      </Text>
      <HelpOutline width={12} height={12} color={colors.inkTertiary} aria-hidden />
    </TouchableOpacity>
  );
}

function PerpsUnrealizedPnLBottomSheet({ close }: { close: () => void }) {
  const { t } = useTranslation();
  return (
    <SheetMessage title={t('Unrealized PnL')} text={t('Sum of profit or loss on all open positions.')}>
      <Button onPress={close} testID="btn-ok">
        {t('pro.tray.maintenance.cta')}
      </Button>
    </SheetMessage>
  );
}

/**
 * Takes the place of both rows, so a visitor doesn't see empty figures. The button has static
 * colours because the black behind it doesn't change with the theme.
 */
function PerpsWalletSignUpPrompt() {
  const { t } = useTranslation();
  return (
    <Box alignItems="center" mt="m" gap="s">
      <Text textAlign="center">{t('pro.wallet.empty.title')}</Text>
      <Button
        height={40}
        buttonColor="staticLight"
        textColor="staticDark"
        containerProps={{ width: 161 }}
        onPress={() => void navigationService.navigate('RegisterScreen')}
        testID="btn-sign-up"
      >
        {t('pro.wallet.empty.cta')}
      </Button>
    </Box>
  );
}
