/*
 * Shows how much of one currency the customer can use right now, with its worth in rupiah for
 * coins, above a row of buttons that move it. The balance query feeds the figures only; the
 * buttons get just the currency code and name. Each button hands its action to WalletButton, which
 * decides whether the press must first pass the identity guard. Rupiah opens sheets for deposits
 * and withdrawals, while a coin goes straight to the receiving networks or the sending screen.
 * Transfer and buying and selling appear only when their own conditions hold.
 */
import type { SupportedCurrency } from 'modules/coins/public';
import {
  BalanceText,
  FormattedBalanceText,
  formatRupiah,
  inRupiah,
  useQueryBalanceWallet,
  useQueryWalletTokenSettings,
} from 'modules/coins/public';
import { useKYCGuardCallback } from 'modules/identity/public';
import { showReceiveNetworkList } from 'modules/transaction/receive/public';
import { PopupService } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { Deposit, HelpOutline, Market, Switch, Withdraw } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { useIsProEnabled } from 'packages/navigation/appSwitcher';
import { FeatureFlagStatus, ProProductFeatureControl, useFeatureControl } from 'packages/navigation/featureControl';
import { hasNoAnswer } from 'packages/network';
import { BottomSheetService, Box, Text, TouchableHighlight, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_CLICK_BUY_AND_SELL,
  K_TRACKING_DOVRA_CLICK_DEPOSIT,
  K_TRACKING_DOVRA_CLICK_WITHDRAW,
} from 'packages/tracking/events';
import type { ComponentType } from 'react';
import { TopUpBottomSheet, WithdrawBottomSheet } from '../funding/fundingSheets';

type Props = { wallet: Pick<SupportedCurrency, 'currencyGroup' | 'name'> };

/** What of a currency is free to use, and the ways to use it. */
export function AssetActionCard({ wallet: { currencyGroup, name } }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const balance = useQueryBalanceWallet({ currencyGroup });
  // Worth is counted in rupiah, so for IDR the prefix turns to Rp and the second line with the
  // converted value is left out; a coin such as BTC shows its own code and can have both lines.
  const isRupiah = currencyGroup === 'IDR';
  // Undefined until the balance arrives; hasNoAnswer on the same query tells the text when to show
  // an error instead.
  const amount = balance.data?.amount;
  // The active amount takes the place of summarized_balance, the figure AssetValue has converted
  // for the whole holding. Without the swap this line would give the worth of the total beside the
  // active amount. With no data or no conversion there is no worth, and the second line is left
  // out.
  const worth = balance.data && inRupiah({ ...balance.data, summarized_balance: amount });
  const explain = () =>
    void PopupService.show({
      title: t('wallet.active_balance.label'),
      description: t('wallet.active_balance.desc'),
      confirmText: t('onboarding.button.understand'),
      showCancel: false,
    });
  return (
    <Box px="m" gap="m">
      <TouchableOpacity flexDirection="row" alignItems="center" gap="xs" minHeight={44} onPress={explain}>
        <Text variant="label14" color="inkSecondary" testID="lbl-active-balance">
          {t('wallet.active_balance.label')}
        </Text>
        <HelpOutline width={16} height={16} color={colors.inkTertiary} />
        <Box flex={1} alignItems="flex-end">
          <FormattedBalanceText
            enableObfuscation
            fontFamily="Inter-SemiBold"
            textAlign="right"
            type={isRupiah ? 'IDR' : 'crypto'}
            prefix={isRupiah ? 'Rp' : currencyGroup}
            value={amount}
            isError={hasNoAnswer(balance)}
            testID="lbl-asset-active-coin"
          />
          {!isRupiah && worth && (
            <BalanceText
              enableObfuscation
              variant="label12"
              color="inkTertiary"
              textAlign="right"
              testID="lbl-asset-active-idr"
            >
              {formatRupiah(worth)}
            </BalanceText>
          )}
        </Box>
      </TouchableOpacity>
      <WalletButtons currencyGroup={currencyGroup} name={name} />
    </Box>
  );
}

/**
 * Makes a press handler for a sheet, so nothing opens while the buttons are being drawn. The
 * service supplies close, and the sheet gets it as its prop to dismiss itself once a way is
 * chosen.
 */
const showSheet = (Sheet: ComponentType<{ close: () => void }>) => () =>
  BottomSheetService.show({ renderContent: ({ close }) => <Sheet close={close} /> });

function WalletButtons({ currencyGroup, name }: Props['wallet']) {
  const { t } = useTranslation();
  const isRupiah = currencyGroup === 'IDR';
  const isTransferShown = useIsAssetTransferShown();
  // Only the first entry is read, as one token is asked for. Until the settings arrive, or when
  // the list is empty, isMarketVisible is undefined and the buy and sell button stays away.
  const { data: settings } = useQueryWalletTokenSettings({ token: currencyGroup });
  const walletName = name;
  return (
    <Box flexDirection="row" gap="xs">
      <WalletButton
        Icon={Deposit}
        label={t('wallet_card.button.deposit')}
        testID="btn-deposit"
        event={[K_TRACKING_DOVRA_CLICK_DEPOSIT, { walletName }]}
        onPress={isRupiah ? showSheet(TopUpBottomSheet) : () => showReceiveNetworkList(currencyGroup)}
      />
      <WalletButton
        Icon={Withdraw}
        label={t('wallet_card.button.withdraw')}
        testID="btn-withdraw"
        event={[K_TRACKING_DOVRA_CLICK_WITHDRAW, { walletName }]}
        onPress={
          isRupiah
            ? showSheet(WithdrawBottomSheet)
            : () => void navigationService.navigate('SendRecipientScreenV2', { currencyGroup })
        }
      />
      {isTransferShown && (
        <WalletButton
          Icon={Switch}
          label={t('pro.trade.transfer.title')}
          testID="btn-transfer"
          onPress={() =>
            void navigationService.navigate('TransferBalanceScreen', {
              source: 'RETAIL',
              destination: 'PRO',
              symbol: currencyGroup,
            })
          }
        />
      )}
      {/* Everything else is bought and sold for rupiah. */}
      {!isRupiah && settings?.[0]?.isMarketVisible && (
        <WalletButton
          Icon={Market}
          label={t('wallet_card.button.buy_sell')}
          testID="btn-buy-sell"
          event={[K_TRACKING_DOVRA_CLICK_BUY_AND_SELL, { walletName }]}
          isForAll
          onPress={() => void navigationService.navigate('MarketDetailScreen', { currencyGroup })}
        />
      )}
    </Box>
  );
}

/** Whether money can go to the Pro wallet at all; while that is being maintained, its own page says so. */
function useIsAssetTransferShown() {
  const { isProActive } = useIsProEnabled();
  const { getFeatureStatus } = useFeatureControl();
  // Comparing with OFF, rather than asking for one open status, lets every other status keep the
  // button as long as Pro is active.
  return isProActive && getFeatureStatus(ProProductFeatureControl.TRANSFER) !== FeatureFlagStatus.OFF;
}

type ButtonProps = {
  Icon: IconComponent;
  label: string;
  testID: string;
  /** Logged for presses that go through. */
  event?: [name: string, properties: { walletName: string }];
  /** Needs no verified identity. */
  isForAll?: boolean;
  onPress: () => void;
};

/**
 * The guard wraps the whole press, logging included, so a press it holds back logs no event and
 * moves nowhere. isForAll goes around the guard and defaults to false, so a new button asks for a
 * verified identity unless it says otherwise.
 */
function WalletButton({ Icon, label, testID, event, isForAll = false, onPress }: ButtonProps) {
  const { colors } = useTheme();
  const { logEvent } = useTracking();
  const { withKYCGuard } = useKYCGuardCallback();
  const press = () => {
    // Transfer passes no event and goes straight to its action. For the others the event is logged
    // first, before navigation or a sheet takes over.
    if (event) logEvent(...event);
    onPress();
  };
  return (
    <TouchableHighlight
      flex={1}
      alignItems="center"
      gap="xxs"
      px="xxxs"
      py="s"
      borderWidth={1}
      borderColor="canvasOutline"
      borderRadius="s"
      onPress={isForAll ? press : withKYCGuard(press)}
      testID={testID}
    >
      <Icon width={24} height={24} color={colors.inkPrimary} />
      <Text variant="label12" fontFamily="Inter-SemiBold" textAlign="center">
        {label}
      </Text>
    </TouchableHighlight>
  );
}
