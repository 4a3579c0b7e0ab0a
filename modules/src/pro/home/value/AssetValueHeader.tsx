/*
 * Shows the total Pro value with the deposit button beside it, and below them the retail value and
 * a guide to depositing. The outer component sets the dark theme and the background, and what lies
 * inside takes its colours from there. The total is read in a component of its own, so a new price
 * doesn't render the button and the guide again.
 */
import { TotalValue } from 'modules/coins/public';
import { MarginUsageIndicator } from 'modules/futures/margin/public';
import { useProAuthGuardCallback } from 'modules/identity/public';
import { FiatDepositBottomSheet } from 'modules/pro/trade/public';
import { useBalanceObfuscation } from 'modules/shared/amount/balanceHiding';
import { Kawung } from 'modules/shared/Kawung';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Deposit } from 'packages/icons/Deposit';
import { HelpOutline } from 'packages/icons/HelpOutline';
import { BottomSheetService, Box, Button, darkTheme, TesselUIThemeProvider, useTheme } from 'packages/tessel-ui';
import { type ComponentRef, useRef } from 'react';
import { View } from 'react-native';
import { DirectDepositGuide } from './DirectDepositGuide';
import { RetailAssetValue } from './RetailAssetValue';
import { useProTotalAssetValue } from './useProTotalAssetValue';
import { useTransferProStarter } from './useTransferProStarter';

/**
 * The sheet gets its own `close` as `onConfirm`, so the button does no more than dismiss it.
 */
const explainTotal = () =>
  void BottomSheetService.show({ renderContent: ({ close }) => <TotalProWalletValueBottomSheet onConfirm={close} /> });

function TotalProWalletValueBottomSheet({ onConfirm }: { onConfirm: () => void }) {
  const { t } = useTranslation();
  return (
    <SheetMessage title={t('Total Pro Wallet Value')} text={t('pro.futures.total_value.bottomsheet.desc')}>
      <Button onPress={onConfirm}>{t('pro.tray.maintenance.cta')}</Button>
    </SheetMessage>
  );
}

/**
 * Opens the choice of deposits without checking who asks; `Content` wraps it in the guard before
 * it reaches the button.
 */
const chooseDeposit = () =>
  void BottomSheetService.show({ renderContent: ({ close }) => <FiatDepositBottomSheet close={close} /> });

/** What the customer has in Pro, and the ways in. Black in both themes, as the bar above it. */
export const AssetValueHeader = () => (
  <TesselUIThemeProvider theme={darkTheme}>
    <Box bg="black" overflow="hidden">
      <Kawung from="right" color="staticLight" opacity={0.12} />
      <Content />
    </Box>
  </TesselUIThemeProvider>
);

/** Moves with every price, and leaves all else alone. */
function Total() {
  const { t } = useTranslation();
  // The theme comes from the nearest provider above, so these colours are the dark ones as long as
  // `Total` is rendered inside `AssetValueHeader`.
  const { colors } = useTheme();
  const total = useProTotalAssetValue();
  // Gets the very total that is shown, so both work from one reading. The call belongs here, since
  // reading the total in `Content` would render the whole header with each price.
  useTransferProStarter(total);
  return (
    <TotalValue
      of={total}
      title={t('Total Pro Wallet Value')}
      icon={<HelpOutline width={14} height={14} color={colors.inkTertiary} aria-hidden />}
      onPressTitle={explainTotal}
      flexShrink={1}
    />
  );
}

function Content() {
  const { t } = useTranslation();
  // The guard runs when the button is pressed, so the button is there for visitors as well.
  const deposit = useProAuthGuardCallback(chooseDeposit);
  // Points at the plain `View` around the button, and `DirectDepositGuide` gets it as the element
  // to stand below. Removing that `View` as needless would leave the guide with an empty ref.
  const depositButton = useRef<ComponentRef<typeof View>>(null);
  // Passed on to the margin indicator, which is told by a prop whether to hide its figures;
  // `TotalValue` gets no such prop from here.
  const { isObfuscated } = useBalanceObfuscation();
  return (
    <>
      <Box flexDirection="row" alignItems="flex-end" justifyContent="space-between" gap="m" px="m" pt="m" pb="l">
        <Total />
        <Box alignItems="flex-end" gap="s">
          <MarginUsageIndicator isObfuscated={isObfuscated} />
          <View ref={depositButton}>
            <Button
              height={35}
              textProps={{ variant: 'label12' }}
              iconProps={{ width: 16, height: 16 }}
              buttonColor="staticLight"
              textColor="primaryPrimary"
              Icon={Deposit}
              onPress={deposit}
              testID="btn-deposit"
            >
              {t('pro.deposit.header')}
            </Button>
          </View>
        </Box>
      </Box>
      <RetailAssetValue />
      <DirectDepositGuide below={depositButton} />
    </>
  );
}
