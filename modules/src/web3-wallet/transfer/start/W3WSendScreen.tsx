/*
 * Lets the customer pick what to send, in two tabs, and passes it on to W3WSelectRecipientScreen.
 * An NFT goes there at once. A token is first checked for a balance of its own, and then for some
 * of the network's coin to pay the fee with. Whether the token tab is being searched is kept in
 * the screen, since the tab bar and the swiping depend on it.
 */
import { TabPage } from 'modules/shared/screen/TabPage';
import { useFollow } from 'modules/shared/screen/useFollow';
import {
  K_ALL_NETWORK_ITEM,
  useAskTokenBalance,
  useSearchDebounceDuration,
  type W3WNetworkChoice,
  type W3WNft,
  type W3WToken,
} from 'modules/web3-wallet/core/public';
import { NothingFound, W3WNFTList } from 'modules/web3-wallet/nfts/public';
import { SelectNetworkButton, tellInsufficientBalance, tellNotEnoughBalance } from 'modules/web3-wallet/parts/public';
import { TokenSearch } from 'modules/web3-wallet/tokens/public';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, SearchBar } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { useSettled } from 'packages/utils/useSettled';
import { useCallback, useState } from 'react';
import { Keyboard } from 'react-native';

const tabs = [
  { key: 'token', title: 'web3.send.token.tab' },
  { key: 'nft', title: 'web3.send.nft.tab' },
];
/**
 * Draws nothing in place of the tab bar. Undefined, in contrast, leaves TabPage its own.
 */
const noBar = () => null;

/** What is to be sent: a token of the wallet, or an NFT. */
export default function W3WSendScreen() {
  const { t } = useTranslation();
  // Whoever searches needs the room, and swipes to no other tab by accident.
  const [isSearching, setSearching] = useState(false);
  return (
    <TabPage
      title={t('web3.send.header')}
      routes={tabs}
      renderScene={({ route }) =>
        route.key === 'nft' ? <SendNFTTab /> : <TokenListTab isSearching={isSearching} setSearching={setSearching} />
      }
      renderCustomTabBar={isSearching ? noBar : undefined}
      swipeEnabled={!isSearching}
      lazy
    />
  );
}

type TokenTabProps = { isSearching: boolean; setSearching: (isSearching: boolean) => void };

function TokenListTab({ isSearching, setSearching }: TokenTabProps) {
  const { follow } = useFollow();
  const ask = useAskTokenBalance();
  // Works out the next step and gives it to follow as a function, instead of taking it here, since
  // the balance has to be waited for.
  const choose = (token: W3WToken) =>
    follow(async () => {
      // Asked as "not above zero", so a missing or unreadable balance is turned away as well,
      // before anything is fetched.
      if (!bn(token.balance ?? 0).gt(0)) return tellNotEnoughBalance;
      const { native_token: coin, blockchain } = token;
      // The fee is paid in the network's own coin.
      const held = coin && (await coverWhile(() => ask(coin.id)));
      // Only a coin balance that is known and not above zero stops the send: with USDC 10 and ETH
      // 0 the customer is told that ETH is missing. Where the token names no coin, or no answer
      // came, they go on. This asks for any coin at all, not for enough: the fee isn't known yet.
      if (!held || bn(held.balance ?? 0).gt(0)) {
        return () => navigationService.navigate('W3WSelectRecipientScreen', { token });
      }
      const missing = { blockchainName: blockchain.name, nativeTokenId: coin.id, nativeTokenSymbol: coin.symbol };
      return () => tellInsufficientBalance(missing);
    });
  // Cancelling brings back the tab bar and the swiping, which the focus on the search field took
  // away.
  const stop = () => {
    Keyboard.dismiss();
    setSearching(false);
  };
  return (
    <TokenSearch
      screen="W3WSendScreen"
      allowSearchCustomToken
      showAddressInSearch
      onPress={choose}
      onFocus={() => setSearching(true)}
      onPressCancel={isSearching ? stop : undefined}
    />
  );
}

function SendNFTTab() {
  const { t } = useTranslation();
  const [search, setSearch] = useState('');
  // Starts with all networks; its name narrows the list, and also goes into the message that
  // nothing was found.
  const [network, setNetwork] = useState<W3WNetworkChoice>(K_ALL_NETWORK_ITEM);
  // The list follows the text only once typing has paused, while the search bar shows each key at
  // once.
  const keyword = useSettled(search, useSearchDebounceDuration('W3WSendScreen'));
  // Stays the same function from render to render, so typing doesn't hand the list a new one with
  // each key.
  const choose = useCallback((nft: W3WNft) => void navigationService.navigate('W3WSelectRecipientScreen', { nft }), []);
  // Also the label for screen readers, as a placeholder is gone once something is typed.
  const hint = t('wallet.web3.nft.search_placeholder');
  return (
    <>
      <Box px="m" py="s" gap="xs">
        <SearchBar value={search} onChangeText={setSearch} placeholder={hint} accessibilityLabel={hint} />
        <SelectNetworkButton network={network} onChange={setNetwork} isNFT />
      </Box>
      <W3WNFTList
        keyword={keyword}
        blockchain={network.name}
        onItemPress={choose}
        ListEmptyComponent={<NothingFound search={search} network={network.name} />}
      />
    </>
  );
}
