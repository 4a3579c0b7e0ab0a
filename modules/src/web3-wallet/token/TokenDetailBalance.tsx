/*
 * Shows what the wallet holds of a token and its value in rupiah, beside the entries for sending
 * and receiving. Sending ends in a message when there is no balance, and otherwise goes through
 * `sendIfPaid` to the choice of a recipient; receiving goes through the backup guard to the
 * address. The placeholder of the page uses `useReceive` and `BalanceRow` as well, so receiving is
 * on offer before the token has loaded.
 */
import { BalanceText, formatRupiah } from 'modules/coins/public';
import { shownBalance, tokenValue, useQueryTokenPrice, type W3WToken } from 'modules/web3-wallet/core/public';
import { useBackupGuard } from 'modules/web3-wallet/keys/public';
import { type MenuEntry, tellNotEnoughBalance, useSendIfPaid, W3WMenuEntry } from 'modules/web3-wallet/parts/public';
import { useTranslation } from 'packages/i18n';
import { Receive } from 'packages/icons/Receive';
import { Send } from 'packages/icons/Send';
import { navigationService } from 'packages/navigation';
import { Box, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { useTrackTokenDetailActivities } from './useTrackTokenDetailActivities';

/** What the wallet has of a token, and the ways in and out. */
export function TokenDetailBalance({ token }: { token: W3WToken }) {
  const { trackClickSendButton, trackClickReceiveButton } = useTrackTokenDetailActivities();
  // The price has a query of its own, asked with a list of one id. Until it answers the value is
  // left out, and the box of minimum height below keeps its room so that the row does not jump.
  const price = useQueryTokenPrice([token.id]).data?.[0]?.price;
  const sendIfPaid = useSendIfPaid({ name: token.blockchain.name, native_token: token.native_token });
  const receive = useReceive(token.id, token);
  const balance = shownBalance(token);
  const send = () => {
    // Comes before the balance check, so a press that ends in the message is tracked as well.
    trackClickSendButton();
    // Looks at the raw balance of the token and not at the shown one; a missing balance counts as
    // zero.
    if (!Number(token.balance ?? 0)) void tellNotEnoughBalance();
    else void sendIfPaid(() => navigationService.navigate('W3WSelectRecipientScreen', { token }));
  };
  return (
    <BalanceRow
      menu={[
        { Icon: Send, title: 'wallet.web3.send', testId: 'btn-send', onPress: send },
        {
          ...receive,
          // Replaces the `onPress` spread in just above, so it has to call that one itself, or the
          // press would be tracked and open nothing.
          onPress() {
            receive.onPress();
            trackClickReceiveButton();
          },
        },
      ]}
    >
      <BalanceText variant="h3" enableObfuscation testID="lbl-token-balance">
        {`${token.symbol} ${balance.toFormat()}`}
      </BalanceText>
      <Box minHeight={16}>
        {price !== undefined && (
          <BalanceText variant="label12" color="inkTertiary" enableObfuscation testID="lbl-token-value">
            {formatRupiah(tokenValue({ ...token, price }))}
          </BalanceText>
        )}
      </Box>
    </BalanceRow>
  );
}

/** Leads to the token's address in this wallet. What arrives there needs a key that has a backup. */
export function useReceive(tokenId: string, token?: W3WToken): MenuEntry {
  const { handleBackupGuard } = useBackupGuard('W3WReceiveScreen');
  // Before the page has loaded there is no `token`, and the address screen gets the id alone.
  const open = () => void navigationService.navigate('W3WReceiveAddressScreen', { tokenId, token });
  return {
    Icon: Receive,
    title: 'wallet.web3.receive',
    testId: 'btn-receive',
    onPress: () => void handleBackupGuard({ func: open }),
  };
}

/**
 * The menu gets a width of 64 for each entry: 128 for send and receive, 64 for the placeholder's
 * single one. The balance takes what is left.
 */
export function BalanceRow({ menu, children }: { menu: MenuEntry[]; children: ReactNode }) {
  const { t } = useTranslation();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="m"
      mx="m"
      mt="m"
      py="xs"
      borderTopWidth={0.5}
      borderBottomWidth={0.5}
      borderColor="borderSecondary"
    >
      <Box flex={1} minWidth={0}>
        <Text variant="label12" color="inkTertiary">
          {t('web3.market_screener.balance.title')}
        </Text>
        {children}
      </Box>
      <Box width={64 * menu.length}>
        <W3WMenuEntry menu={menu} />
      </Box>
    </Box>
  );
}
