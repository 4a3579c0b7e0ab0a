/*
 * Lets the customer type an amount on a keypad, in the coin or in rupiah, and sends it on to be
 * checked. The route params say what is sent and to whom; useTurnableAmount holds the entry and
 * its counterpart in the other currency, and useCheckAmount weighs the result in coins against the
 * balance. Confirm checks the typed amount, while the send-all button checks the whole balance and
 * ignores what was typed. Both share one busy state.
 */
import { useNavigation } from '@react-navigation/native';
import {
  getNetworkLabel,
  getTokenNameFromWalletChild,
  useQueryBalanceWallet,
  useQueryMarketTickers,
  useQueryWallet,
  WalletBalanceText,
} from 'modules/coins/public';
import { AmountFieldV2 } from 'modules/shared/amount/AmountFieldV2';
import { toShown } from 'modules/shared/amount/entryForm';
import { OnScreenKeyboardV2 } from 'modules/shared/amount/OnScreenKeyboardV2';
import { useTurnableAmount } from 'modules/shared/amount/useTurnableAmount';
import { getReadibilityColorThemeName } from 'modules/shared/cards/getReadibilityColor';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { SwapVertical } from 'packages/icons';
import { hasNoAnswer, useGroupQuery } from 'packages/network';
import {
  Box,
  Button,
  HeaderTitleWithSubtitle,
  IconButton,
  SnackbarService,
  Text,
  useNavigationHeader,
} from 'packages/tessel-ui';
import { ClearOfMessages } from 'packages/tessel-ui/snackbar/ClearOfMessages';
import { lighten, toRgb, withAlpha } from 'packages/tessel-ui/theme/colour';
import { readTypedAmount } from 'packages/utils/readAmount';
import { memo, useCallback } from 'react';
import { ScrollView } from 'react-native';
import { SendLimitText } from '../fees/SendLimitText';
import { RecipientCard } from '../recipient/cards/RecipientCard';
import type { Send } from '../routes';
import { SendAllButton } from './SendAllButton';
import { useCheckAmount } from './useCheckAmount';

/**
 * Also the width of the empty box on the left, which balances the button on the right and keeps
 * the amount centred.
 */
const TOGGLER = 44;

/** How much goes to a recipient who is settled, in the coin itself or in rupiah. */
export default function SendAmountScreen() {
  const { colors, route, t } = useCommonProps<'SendAmountScreen'>();
  // Kept whole as well as taken apart: the checks need it and pass it on to the summary screen.
  const send = route.params;
  const { wallet, walletChild, username, isSendToWeb3Wallet } = send;
  const { currencyGroup } = wallet;
  // For a rupiah wallet there is nothing to convert: no ticker is fetched, no price is passed on
  // and no toggler is drawn.
  const isRupiah = currencyGroup === 'IDR';
  const balance = useQueryBalanceWallet({ currencyGroup });
  // Undefined means not known, which is different from "0". useCheckAmount would take it for "0",
  // so neither button may start a check before the balance is there.
  const available = balance.data?.amount;
  // Needed even when a coin is sent: the field shows this wallet while the amount is typed in
  // rupiah, and the toggler's label takes its name.
  const rupiah = useQueryWallet({ currencyGroup: 'IDR' });
  const { data: [ticker] = [] } = useQueryMarketTickers({ currencyGroup, enabled: !isRupiah });
  // Without a price this stays undefined, so that no text such as "undefined" or "null" is passed
  // on as a number.
  const price = ticker?.latestPrice ? String(ticker.latestPrice) : undefined;
  const { isRefresh, refetchAll } = useGroupQuery();
  const { check, checkAll, isBusy } = useCheckAmount(send, available);

  // No part of a coin that its network can't carry.
  const coinDecimals = Math.min(wallet.decimal_point, walletChild.decimal_point);
  // `amount` is what was typed, in the currency of the moment; `other` is its counterpart and
  // `inCoins` the value that gets sent. The decimals are the smaller of two limits: a wallet with
  // 8 on a network with 6 gives 6, so a seventh decimal is never offered to the network.
  const { amount, other, inCoins, decimals, field, keys, turn } = useTurnableAmount({
    price: isRupiah ? undefined : price,
    decimals: coinDecimals,
    balance: available,
  });

  // An empty colour falls back too, not only a missing one. The ink, the header, the field and the
  // keypad all follow from this colour.
  const color = wallet.color || colors.productPrimary;
  const ink = getReadibilityColorThemeName(color, { colors });
  const title = isSendToWeb3Wallet
    ? t('web3.topup.header', { token_name: wallet.name })
    : t('send.header', { name: wallet.name, token: getTokenNameFromWalletChild(walletChild) });
  // One kind of token is on many networks: whoever tops up has just chosen one of them.
  const network = isSendToWeb3Wallet ? getNetworkLabel(walletChild) : (walletChild.tokenType ?? '');
  // A send by username has no network to name, so the header says that it stays within Dovra.
  const subtitle = username ? t('send.header.dovra') : network;
  // Each key press renders the screen again. The callback keeps headerTitle the same function
  // until the title, the subtitle or the ink changes; an inline function would be a new one on
  // every press.
  useNavigationHeader({
    navigation: useNavigation(),
    title,
    headerTitle: useCallback(
      () => <HeaderTitleWithSubtitle title={title} subtitle={subtitle} textColor={ink} />,
      [title, subtitle, ink],
    ),
    backgroundColor: color,
    iconButtonHighlightColor: toRgb(lighten(color, 0.05)),
  });

  return (
    <ScreenContainer safeAreaTop={false} style={{ backgroundColor: color }}>
      <ScrollView
        bounces={false}
        contentContainerStyle={{ flexGrow: 1 }}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
      >
        <Recipient {...send} />
        <Box flex={1} minHeight={120} flexDirection="row" alignItems="center" px="m" gap="xs">
          {!isRupiah && <Box width={TOGGLER} />}
          <Box flex={1} alignItems="center" gap="xs">
            <Box alignSelf="stretch" pointerEvents="none">
              <AmountFieldV2
                wallet={amount.isRupiah ? rupiah : wallet}
                color={color}
                value={toShown(amount.entry, decimals)}
                {...field}
              />
            </Box>
            {other && (
              <Text variant="label14" color={ink} testID="lbl-other-currency">
                {other.isRupiah
                  ? `~ Rp ${toShown(other.entry, 0)}`
                  : `~ ${toShown(other.entry, coinDecimals)} ${wallet.currencySymbol}`}
              </Text>
            )}
            <SendLimitText currency={walletChild.tokenSymbol} wallet={wallet} adjustColorBasedOnWallet />
          </Box>
          {!isRupiah && (
            <IconButton
              width={TOGGLER}
              height={TOGGLER}
              borderRadius="full"
              disabled={!other}
              opacity={other ? 1 : 0.6}
              accessibilityLabel={t('trade.currency_toggler.label', {
                currency: amount.isRupiah ? wallet.name : rupiah?.name,
              })}
              onPress={turn}
              style={{ backgroundColor: withAlpha(colors.staticLight, 0.2) }}
              testID="currency-toggler"
            >
              <SwapVertical width={20} height={20} color={colors[ink]} />
            </IconButton>
          )}
        </Box>
        <ClearOfMessages
          flexDirection="row"
          alignItems="center"
          justifyContent="space-between"
          gap="s"
          mx="m"
          py="s"
          borderTopWidth={1}
          style={{ borderColor: withAlpha(colors[ink], 0.2) }}
        >
          <Box flex={1}>
            <Text variant="label12" color={ink}>
              {t('send.input_amount.balance.label')}
            </Text>
            <WalletBalanceText currencyGroup={currencyGroup} color={ink} fontFamily="Inter-SemiBold" />
          </Box>
          <SendAllButton
            backgroundColor={color}
            disabled={available === undefined || isBusy}
            onPress={() => void checkAll()}
            testID="btn-send-all"
          />
        </ClearOfMessages>
        <OnScreenKeyboardV2 {...keys} backgroundColor={color} />
      </ScrollView>
      <Button
        containerProps={{ mx: 'm', my: 's' }}
        buttonColor="staticLight"
        textColor="staticDark"
        disabled={!inCoins || !readTypedAmount(amount.entry).gt(0)}
        loading={isBusy || (available === undefined && !hasNoAnswer(balance))}
        onPress={() => {
          // The button stops loading once the balance query has ended without an answer, and can
          // then be pressed with no balance known. Such a press reports the failure and fetches
          // the balance again, but checks nothing; the customer has to confirm once more.
          if (available === undefined) {
            SnackbarService.show({
              type: 'danger',
              description: t('general.error.failed_to_load_balance.snackbar'),
            });
            // With a balance, the amount that goes to the check is the one in coins, even when
            // rupiah were typed. A very small rupiah entry can be above zero and still come to
            // nothing in coins; the check then answers with the minimum.
            void balance.refetch();
          } else if (inCoins) void check(readTypedAmount(inCoins.entry));
        }}
        testID="btn-confirm-amount"
      >
        {t('send.input_amount.button.confirm')}
      </Button>
    </ScreenContainer>
  );
}

/** Drawn once: a press on the keypad must not wait for it. */
const Recipient = memo(function Recipient({ walletChild, address, memo, username, isSendToWeb3Wallet }: Send) {
  // The screen spreads the route params into this component, and memo compares them one by one.
  // They keep their identity while keys are pressed, so it isn't drawn again; an object or
  // function made during the screen's render would undo that. Without an address there is no
  // blockchain contact to pass, and the card has the username to go by.
  return (
    <Box bg="canvasPrimary" borderRadius="s" mx="m" mt="xs" overflow="hidden">
      <RecipientCard
        blockchainContact={address ? { address, currency: walletChild.tokenSymbol, memo } : undefined}
        username={username}
        isSendToWeb3Wallet={isSendToWeb3Wallet}
        isShowNetwork={isSendToWeb3Wallet}
      />
    </Box>
  );
});
