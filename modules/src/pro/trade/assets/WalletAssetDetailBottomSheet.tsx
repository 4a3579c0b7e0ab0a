/*
 * Shows one asset in a bottom sheet: total and available amounts, cards of the markets that trade
 * it, and buttons to deposit, withdraw and transfer. Balances and tickers are read from the store
 * by `symbol`, so the caller passes no amounts. A market card closes the sheet and opens the trade
 * screen. For a coin the buttons lead straight to the fund pages; for rupiah, deposit and withdraw
 * first open a second sheet that asks which way the money shall go.
 */
import { formatRupiah } from 'modules/coins/public';
import { GuardedTouchable } from 'modules/identity/public';
import { ProAssetLogo } from 'modules/pro/core/logos/public';
import { isIndonesianRupiah, useFundManagement, useIsFeatureEntryAllowed, useProStore } from 'modules/pro/core/public';
import { PRO_WALLET_TEST_IDS, useAssetDecimals } from 'modules/pro/shared/public';
import { DisabledArea } from 'modules/shared/controls/DisabledArea';
import { ShrinkingText } from 'modules/shared/controls/ShrinkingText';
import { useTranslation } from 'packages/i18n';
import { Deposit } from 'packages/icons/Deposit';
import { Switch } from 'packages/icons/Switch';
import { Withdraw } from 'packages/icons/Withdraw';
import { navigationService } from 'packages/navigation';
import { BottomSheetService, Box, Separator, Text, useTheme } from 'packages/tessel-ui';
import { CardRow } from 'packages/tessel-ui/cardRow/CardRow';
import type { Decimal } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { FiatDepositBottomSheet } from './FiatDepositBottomSheet';
import { FiatWithdrawalBottomSheet } from './FiatWithdrawalBottomSheet';
import { TradePairCard } from './TradePairCard';
import { tradablePairs } from './tradablePairs';

/**
 * The width of a card when there are several in the row.
 */
const PAIR_WIDTH = 158;

type Props = { close: () => void; symbol: string };

/** What the customer has of an asset, where it is traded, and the ways in and out. */
export function WalletAssetDetailBottomSheet({ close, symbol }: Props) {
  const { t } = useTranslation();
  const width = useColumnWidth();
  // Undefined when the balances aren't loaded or don't contain this asset. The sheet still opens
  // then: the name stays empty and the amounts show a dash.
  const asset = useProStore(({ assets }) => assets.assets?.get(symbol));
  const markets = useProStore(({ market }) => market.market);
  // At most one market for a coin, but possibly several for rupiah; without any, the whole trading
  // part is left out.
  const pairs = tradablePairs(markets, symbol);
  // A lone card fills the column less 32: at a column width of 375 it is 343 wide. Several cards
  // are 158 each. `CardRow` and the cards themselves must get the same number.
  const cardWidth = pairs.length === 1 ? width - 32 : PAIR_WIDTH;
  return (
    <Box pb="m">
      <Box flexDirection="row" alignItems="center" gap="xs" px="m">
        <ProAssetLogo symbol={symbol} width={20} height={20} />
        <Text variant="h3" accessibilityRole="header">
          {symbol}
        </Text>
        <Text variant="label12" color="inkTertiary" numberOfLines={1} flexShrink={1}>
          {asset?.name}
        </Text>
      </Box>
      <Box flexDirection="row" gap="m" px="m" py="m">
        <Amount
          label={t('pro.withdraw.total_balance.label')}
          symbol={symbol}
          amount={asset?.balance}
          value={asset?.balanceFiatValue}
          ids={[PRO_WALLET_TEST_IDS.lblTotalAsset(symbol), PRO_WALLET_TEST_IDS.lblTotalQuoteAsset(symbol)]}
        />
        <Amount
          label={t('pro.wallet.bottom_sheet.available.label')}
          symbol={symbol}
          amount={asset?.available}
          value={asset?.availableFiatValue}
          ids={[PRO_WALLET_TEST_IDS.lblAvailableAsset(symbol), PRO_WALLET_TEST_IDS.lblAvailableQuoteAsset(symbol)]}
        />
      </Box>
      {pairs.length > 0 && (
        <>
          <Separator />
          <Text variant="label14" fontFamily="Inter-SemiBold" px="m" pt="m" pb="xs">
            {t('pro.wallet.bottom_sheet.trade.title')}
          </Text>
          <CardRow
            data={pairs}
            keyExtractor={(pair) => pair.symbol}
            cardWidth={cardWidth}
            renderItem={(pair) => (
              <TradePairCard
                symbolPair={pair.symbol}
                price={pair.price}
                changes={pair.changes}
                width={cardWidth}
                testID={PRO_WALLET_TEST_IDS.cardTradePairing(pair.symbol)}
                onPress={(market) => {
                  // The sheet is told to close before the trade screen is asked for, so that it
                  // doesn't stay open over the new page.
                  close();
                  void navigationService.navigate('ProTradeScreen', { symbol: market });
                }}
              />
            )}
          />
        </>
      )}
      <Separator my="m" />
      <Actions symbol={symbol} close={close} />
    </Box>
  );
}

/**
 * `ids` holds two test ids in a fixed order: the amount's first, then that of its value in rupiah.
 */
type AmountProps = { label: string; symbol: string; amount?: Decimal; value?: Decimal; ids: [string, string] };

/**
 * A dash stands for an amount that isn't known. A zero is a `Decimal` object and so counts as
 * true, which means it is formatted as a number. Rupiah has no second line, as that would repeat
 * the first.
 */
function Amount({ label, symbol, amount, value, ids }: AmountProps) {
  const decimals = useAssetDecimals(symbol);
  return (
    <Box flex={1}>
      <Text variant="label12" color="inkTertiary">
        {label}
      </Text>
      <ShrinkingText variant="label16" fontFamily="Inter-SemiBold" testID={ids[0]}>
        {amount ? formatNumber(amount, decimals) : '-'}
      </ShrinkingText>
      {!isIndonesianRupiah(symbol) && (
        <Text variant="label12" color="inkTertiary" testID={ids[1]}>
          {value ? formatRupiah(value) : '-'}
        </Text>
      )}
    </Box>
  );
}

/**
 * Builds the three buttons from one list. A coin's button is disabled when its feature isn't
 * allowed. Rupiah skips that check, so its buttons stay open: the sheets behind deposit and
 * withdraw check the crypto way themselves and leave the bank way usable.
 */
function Actions({ symbol, close }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const isAllowed = useIsFeatureEntryAllowed();
  const { navigateToProReceiveAsset, navigateToProSendAsset, navigateToTransferAsset } = useFundManagement();
  const isRupiah = isIndonesianRupiah(symbol);
  // Takes either of the two sheets, since both have the same props. The new sheet gets its own
  // `close` from the service and not the one of the sheet that this button is in.
  const ask = (Sheet: typeof FiatDepositBottomSheet) =>
    void BottomSheetService.show({
      renderContent: (sheet) => <Sheet close={sheet.close} symbol={symbol} />,
    });
  // Each `id` is the React key and also the feature name given to `isAllowed`, so renaming one
  // changes which permission is asked for.
  const actions = [
    {
      id: 'receive',
      Icon: Deposit,
      title: t('wallet_card.button.deposit'),
      testID: PRO_WALLET_TEST_IDS.btnReceive,
      run: () => (isRupiah ? ask(FiatDepositBottomSheet) : navigateToProReceiveAsset({ symbol })),
    },
    {
      id: 'send',
      Icon: Withdraw,
      title: t('wallet_card.button.withdraw'),
      testID: PRO_WALLET_TEST_IDS.btnSend,
      run: () => (isRupiah ? ask(FiatWithdrawalBottomSheet) : navigateToProSendAsset({ symbol })),
    },
    {
      id: 'transfer',
      Icon: Switch,
      title: t('pro.home.button.transfer'),
      testID: PRO_WALLET_TEST_IDS.btnTransfer,
      // Transfer has no choice to offer, so rupiah and coins go the same way.
      run: () => navigateToTransferAsset({ symbol }),
    },
  ];
  return (
    <Box flexDirection="row" px="m">
      {actions.map(({ id, Icon, title, testID, run }) => (
        <DisabledArea key={id} flex={1} disabled={!isRupiah && !isAllowed(id, { token: symbol })}>
          <GuardedTouchable alignItems="center" gap="xxs" py="xs" preCallback={close} onPress={run} testID={testID}>
            <Icon width={24} height={24} color={colors.inkPrimary} aria-hidden />
            <Text variant="label12">{title}</Text>
          </GuardedTouchable>
        </DisabledArea>
      ))}
    </Box>
  );
}
