/*
 * Takes the amount of one token that is to be sent and passes it on to the summary screen. The
 * screen first waits for the token's record and then mounts Amount, where useTurnableAmount holds
 * the entry, feeds the field and the keypad, and turns between token and rupiah. What counts is
 * the entry in coins: it is compared with the balance, and it opens or shuts the button at the
 * bottom. The typed amount and the whole balance both leave through goOn.
 */
import { useNavigation } from '@react-navigation/native';
import { AmountFieldV2 } from 'modules/shared/amount/AmountFieldV2';
import { toShown } from 'modules/shared/amount/entryForm';
import { OnScreenKeyboardV2 } from 'modules/shared/amount/OnScreenKeyboardV2';
import { useTurnableAmount } from 'modules/shared/amount/useTurnableAmount';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { shownBalance, useQueryTokenBalance, type W3WToken } from 'modules/web3-wallet/core/public';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { Section } from 'packages/components/states/Section';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { SwapVertical } from 'packages/icons/SwapVertical';
import { useGroupQuery } from 'packages/network';
import {
  Box,
  Button,
  HeaderTitleWithSubtitle,
  IconButton,
  SnackbarService,
  Text,
  useNavigationHeader,
} from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { readTypedAmount } from 'packages/utils/readAmount';
import { memo, useCallback } from 'react';
import { ScrollView } from 'react-native';
import { DovraWalletRow } from '../recipient/DovraWalletRow';
import { RecipientAddress } from '../recipient/RecipientAddress';

/**
 * The switch has this width, and so has the empty box on the other side of the amount, which keeps
 * the amount in the middle of the row.
 */
const TOGGLER = 44;

/** How much of a token goes to a recipient who is settled, in the token itself or in rupiah. */
export default function W3WSendAmountScreen() {
  const { t, route } = useCommonProps<'W3WSendAmountScreen'>();
  // Also a token that the wallet hides, and what there is of it at this moment.
  const token = useQueryTokenBalance(String(route.params.tokenId));
  // Without data this falls back to an empty object, so the title and the subtitle are empty
  // strings until the record is there.
  const { name, symbol, blockchain } = token.data ?? {};
  const title = token.data ? t('web3.send.input.header', { token_name: name ?? symbol }) : '';
  const subtitle = blockchain ? t('web3.send.address.desc', { blockchain_name: blockchain.name }) : '';
  // The heading is a component made here; useCallback keeps it the same one until a text changes,
  // so a render for another reason doesn't hand over a new one.
  useNavigationHeader({
    navigation: useNavigation(),
    title,
    headerTitle: useCallback(() => <HeaderTitleWithSubtitle title={title} subtitle={subtitle} />, [title, subtitle]),
  });
  // The key joins token and recipient. If either changes, Amount is mounted afresh and no entry is
  // carried over from one to the other.
  return (
    <ScreenContainer safeAreaTop={false}>
      <Section
        of={token}
        loading={
          <Box flex={1} alignItems="center" justifyContent="center">
            <LoadingCircle />
          </Box>
        }
        isWide
      >
        {(known) => <Amount key={`${known.id} ${route.params.destination.address}`} token={known} />}
      </Section>
    </ScreenContainer>
  );
}

function Amount({ token }: { token: W3WToken }) {
  const { colors, navigationService, route, t } = useCommonProps<'W3WSendAmountScreen'>();
  const { destination, toDovraWallet } = route.params;
  const { isRefresh, refetchAll } = useGroupQuery();
  // Only an undefined balance or decimal gets its default: a balance that isn't given counts as
  // '0', so nothing above zero can be sent.
  const { symbol: currency, balance = '0', decimal = K_MAX_DP_WALLET } = token;
  // No part of a token that its network can't carry.
  const places = Math.min(decimal, K_MAX_DP_WALLET);
  // A price that is missing, zero or not a number ends as undefined, since NaN > 0 is false too.
  // Then neither the switch nor its counterweight is drawn.
  const price = Number(token.price ?? 0) > 0 ? token.price : undefined;
  const { amount, other, inCoins, decimals, field, keys, turn, setCoins } = useTurnableAmount({
    price,
    decimals: places,
    balance,
  });
  // Stays undefined without an entry in coins. Then isTooMuch is false, but the button is still
  // disabled, because !undefined is true. An entry equal to the balance passes, as gt is strict: 2
  // of 2 can go, 2.1 can't.
  const chosen = inCoins && readTypedAmount(inCoins.entry);
  const isTooMuch = chosen?.gt(balance) ?? false;

  const goOn = (sent: string, isSendAll?: boolean) =>
    void navigationService.navigate('W3WSendSummaryScreen', {
      type: 'token',
      token,
      destination,
      toDovraWallet,
      amount: sent,
      isSendAll,
    });
  // The field gets the balance cut to the places it may have, the summary gets it uncut with
  // isSendAll set. With six places, 1.23456789 is shown as 1.234567. Rounding up would give
  // 1.234568, more than there is, and would mark the entry as too much.
  const sendAll = () => {
    setCoins(bn(balance).dp(places, bn.ROUND_DOWN).toFixed());
    // A balance of zero has already been put in the field by now; it goes no further and ends in
    // the message below.
    if (bn(balance).gt(0)) return goOn(balance, true);
    SnackbarService.show({
      type: 'danger',
      description: t('web3.send.input.insufficient_balance.snackbar', { currency }),
    });
  };

  // The field ignores touches, so input comes from the keypad alone. The button stands outside the
  // scroll view and stays in reach on a low screen.
  return (
    <>
      <ScrollView
        bounces={false}
        contentContainerStyle={{ flexGrow: 1 }}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
      >
        <Recipient {...destination} wallet={toDovraWallet} />
        <Box flex={1} minHeight={120} flexDirection="row" alignItems="center" px="m" gap="xs">
          {price !== undefined && <Box width={TOGGLER} />}
          <Box flex={1} alignItems="center" gap="xs">
            <Box alignSelf="stretch" pointerEvents="none">
              <AmountFieldV2
                wallet={{ currencySymbol: amount.isRupiah ? 'Rp' : currency }}
                value={toShown(amount.entry, decimals)}
                enableBorder={false}
                {...field}
              />
            </Box>
            {other && (
              <Text variant="label14" color="inkTertiary" testID="lbl-other-currency">
                {other.isRupiah ? `Rp ${toShown(other.entry, 0)}` : `${currency} ${toShown(other.entry, places)}`}
              </Text>
            )}
          </Box>
          {price !== undefined && (
            <IconButton
              width={TOGGLER}
              height={TOGGLER}
              bg="canvasSecondary"
              accessibilityLabel={t('trade.currency_toggler.label', {
                currency: amount.isRupiah ? currency : 'Rupiah',
              })}
              onPress={turn}
              testID="currency-toggler"
            >
              <SwapVertical width={20} height={20} color={colors.inkPrimary} />
            </IconButton>
          )}
        </Box>
        <Box
          flexDirection="row"
          alignItems="center"
          justifyContent="space-between"
          gap="s"
          mx="m"
          py="xs"
          borderTopWidth={1}
          borderColor="outline"
        >
          <Text variant="label12" color={isTooMuch ? 'alertDanger' : 'inkSecondary'} flex={1} testID="lbl-balance">
            {t('web3.send.input.balance.label', { amount: shownBalance(token).toFormat(), currency })}
          </Text>
          <Button variant="text-button" onPress={sendAll} testID="btn-send-all">
            {t('web3.send.input.send_all.button_text')}
          </Button>
        </Box>
        <OnScreenKeyboardV2 {...keys} />
      </ScrollView>
      <Button
        containerProps={{ mx: 'm', my: 's' }}
        disabled={!chosen?.gt(0) || isTooMuch}
        onPress={() => chosen && goOn(chosen.toFixed())}
        testID="btn-confirm-amount"
      >
        {t('web3.send.input.continue.cta')}
      </Button>
    </>
  );
}

/** Drawn once: a press on the keypad must not wait for it. */
const Recipient = memo(function Recipient({
  address,
  name,
  wallet,
}: {
  address: string;
  name?: string;
  wallet?: string;
}) {
  // With a wallet the row shows that and the name, and the address is not drawn.
  return (
    <Box mx="m" mt="xs" borderWidth={1} borderColor="outline" borderRadius="s" overflow="hidden">
      {wallet ? <DovraWalletRow name={name} wallet={wallet} /> : <RecipientAddress address={address} />}
    </Box>
  );
});
