/*
 * Lets the customer pick the network for an address. Two queries, the token settings and the
 * networks where the address is valid, are joined into a list of choices; the pick itself is only
 * a token symbol, looked up in that list again on each render. The button then leads straight on
 * through useGoOnToAddress, or to SendMemoScreen first when the network needs a memo.
 */
import { InAppAnnouncementList, K_APP_ANNOUNCEMENT_SEND_SCREEN } from 'modules/announcements/public';
import { isMemoRequired, useQueryWalletTokenSettings } from 'modules/coins/public';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useFollow } from 'modules/shared/screen/useFollow';
import { PopupService, RefreshControl, ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { HelpOutline } from 'packages/icons';
import { combineQueries, useGroupQuery } from 'packages/network';
import { Box, Button, IconButton, MarkedText, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { DestinationLine } from '../steps/DestinationLine';
import { useSendHeader } from '../steps/SendHeader';
import { useGoOnToAddress } from '../steps/useGoOnToAddress';
import { NetworkChoice } from './NetworkChoice';
import { useQueryValidNetworks } from './useQueryValidNetworks';

/** The network that an address is meant on: coins sent on another one are gone. */
export default function SendBlockchainSelectScreen() {
  const { navigationService, route, t } = useCommonProps<'SendBlockchainSelectScreen'>();
  const { wallet, recipientAddress: address } = route.params;
  // Entries without a blockchainName can't be checked against the address; the ! marks further
  // down rely on this filter.
  const networks = wallet.wallets.filter(({ blockchainName }) => blockchainName);
  const { isRefresh, refetchAll } = useGroupQuery();
  const { isBusy, follow } = useFollow();
  const goOnTo = useGoOnToAddress();
  // Nothing is picked beforehand. Only the symbol is kept; whether it still counts is worked out
  // below.
  const [chosen, choose] = useState<string>();
  useSendHeader(wallet);

  const names = networks.map(({ blockchainName }) => blockchainName!);
  // The networks all stay in the list, whatever the answers say. isOpen needs a settings entry of
  // the same token with sending enabled, so a token without any entry counts as closed. isValid
  // goes by the network's name: for networks A and B and an answer of [A], B comes out false.
  const open = combineQueries(
    [useQueryWalletTokenSettings(), useQueryValidNetworks(address, names)],
    (settings, valid) =>
      networks.map((network) => ({
        network,
        isOpen: settings.some((entry) => entry.token === network.tokenSymbol && entry.isSendBlockchainEnabled),
        isValid: valid.includes(network.blockchainName!),
      })),
  );
  // A pick counts only while its network is open and valid. If a refresh closes it, walletChild
  // turns undefined, the radio mark goes and the button is off, though chosen still holds the
  // symbol; once the network is open again, the pick is back.
  const walletChild = open.data?.find(
    ({ network, isOpen, isValid }) => network.tokenSymbol === chosen && isOpen && isValid,
  )?.network;

  // Both ways give follow what comes next: the outcome of goOnTo, or a function that opens the
  // memo screen and isn't called here.
  const goOn = () =>
    follow(() => {
      // The button is off without a network; this line also lets TypeScript take walletChild as
      // defined below.
      if (!walletChild) return;
      const currency = walletChild.tokenSymbol;
      if (!isMemoRequired(walletChild)) return goOnTo({ address, currency }, { wallet, walletChild });
      return () => navigationService.navigate('SendMemoScreen', { address, currency, wallet, walletChild });
    });
  const explain = () =>
    void PopupService.show({
      title: t('send.chooseblockchain.popup.title'),
      description: t('send.chooseblockchain.popup.desc', {
        tokenName: wallet.name,
        tokenSymbol: wallet.currencyGroup,
      }),
      confirmText: t('onboarding.button.understand'),
      showCancel: false,
    });

  // The mark compares objects, not symbols. That works because walletChild is taken from the very
  // list that is drawn. While loading there are as many row shapes as networks, so the page keeps
  // roughly its length.
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView
        flex={1}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        contentContainerStyle={{ paddingBottom: 24 }}
      >
        <DestinationLine address={address} />
        <Box flexDirection="row" alignItems="center" px="m" pt="l">
          <Text variant="h3" accessibilityRole="header">
            {t('send.chooseblockchain.header')}
          </Text>
          <IconButton accessibilityLabel={t('send.chooseblockchain.popup.title')} onPress={explain}>
            <HelpOutline width={20} height={20} />
          </IconButton>
        </Box>
        <InAppAnnouncementList screen={K_APP_ANNOUNCEMENT_SEND_SCREEN} additionalInfo={wallet.currencyGroup} />
        <Box bg="canvasWarning" borderRadius="s" p="s" mx="m" mb="s">
          <MarkedText
            i18nKey="send_v2.important.desc"
            marks={['plain', 'plain']}
            variant="label12"
            color="staticDark"
          />
        </Box>
        <Section
          of={open}
          isWide
          loading={
            <Box px="m">
              <RowShapes length={networks.length} />
            </Box>
          }
        >
          {(choices) => (
            <Box accessibilityRole="radiogroup">
              {choices.map(({ network, ...choice }) => (
                <NetworkChoice
                  key={network.tokenSymbol}
                  network={network}
                  {...choice}
                  isChosen={network === walletChild}
                  onPress={() => choose(network.tokenSymbol)}
                />
              ))}
            </Box>
          )}
        </Section>
      </StyledScrollView>
      <Box px="m" py="xs">
        <Button disabled={!walletChild} loading={isBusy} onPress={() => void goOn()}>
          {t('send.chooseblockchain.button')}
        </Button>
      </Box>
    </ScreenContainer>
  );
}
