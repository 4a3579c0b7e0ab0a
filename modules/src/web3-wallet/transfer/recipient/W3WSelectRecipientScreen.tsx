/*
 * Lets the customer say where a token or an NFT goes: by typing or scanning an address, by taking
 * an earlier recipient, or, for tokens, by taking their own wallet at the exchange. Each of these
 * ends in useChooseRecipient, whose choose takes a recipient already known and whose chooseTyped
 * takes the raw text. The typed text is held in one place, Recipients, and also narrows the
 * earlier recipients. While a choice is being worked on, isBusy locks the field and shows a
 * loading line.
 */
import { useNavigation } from '@react-navigation/native';
import { InAppAnnouncementList, K_APP_ANNOUNCEMENT_W3W_SEND_RECIPIENT_SCREEN } from 'modules/announcements/public';
import { RecipientRow, RecipientsTitle, Tile } from 'modules/contacts/public';
import { AddressField } from 'modules/shared/addresses/AddressField';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { getNFTName, useSearchDebounceDuration, type W3WToken } from 'modules/web3-wallet/core/public';
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { LoadingLine } from 'packages/components/loaders';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Send } from 'packages/icons/Send';
import { navigationService } from 'packages/navigation';
import {
  Box,
  HeaderTitleWithSubtitle,
  SnackbarService,
  Text,
  TouchableHighlight,
  useNavigationHeader,
} from 'packages/tessel-ui';
import { useQueryDovraUsernameMe } from 'packages/username';
import { truncateAddress } from 'packages/utils';
import { useSettled } from 'packages/utils/useSettled';
import { useCallback, useState } from 'react';
import { DovraWalletRow } from './DovraWalletRow';
import { RecipientAddress } from './RecipientAddress';
import { chainOf, type ToSend, useChooseRecipient } from './useChooseRecipient';
import { useDovraWallet } from './useDovraWallet';
import { useLatestRecipients } from './useLatestRecipients';

/** To whom a token or an NFT goes. */
export default function W3WSelectRecipientScreen() {
  // Holds either a token or an NFT, and the rest of the page tells them apart by whether 'token'
  // is in it. The prefix in the key below keeps an NFT with id 7 from passing for a token with id
  // 7.
  const what = useCommonProps<'W3WSelectRecipientScreen'>().route.params;
  // Whoever goes back and chooses something else may find this page still open: no address is left over for that.
  return <Recipients key={'token' in what ? what.token.id : `nft ${what.nft.id}`} what={what} />;
}

function Recipients({ what }: { what: ToSend }) {
  const { t } = useTranslation();
  const token = 'token' in what ? what.token : undefined;
  const { name: blockchainName } = chainOf(what);
  useAssetHeader(what);
  const [input, setInput] = useState('');
  // The field keeps the text as it was entered, while search and choice use the trimmed one. A
  // pasted ' 0xab ' counts as '0xab', and blanks alone count as nothing typed, so no row to send
  // to appears.
  const typed = input.trim();
  const { isBusy, choose, chooseTyped } = useChooseRecipient(what);
  return (
    <ScreenContainer safeAreaTop={false}>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ paddingBottom: 50 }}>
        <InAppAnnouncementList screen={K_APP_ANNOUNCEMENT_W3W_SEND_RECIPIENT_SCREEN} additionalInfo={blockchainName} />
        <Text variant="h2" accessibilityRole="header" px="m" pt="xs" pb="s">
          {t('web3.send.destination.title')}
        </Text>
        <AddressField
          // The name of the value is as the text has it.
          hint={t('web3.send.address_prompt', { blockhain_name: blockchainName })}
          value={input}
          isLocked={isBusy}
          onChangeText={setInput}
          onScan={(onScanned) => void navigationService.navigate('W3WQRCodeScannerScreen', { onScanned })}
          testID="address-search-bar-input"
        />
        {token && (
          <>
            <RecipientsTitle>{t('web3.send.my_address.section_title')}</RecipientsTitle>
            <OwnWallet token={token} onChoose={choose} />
          </>
        )}
        <Latest what={what} typed={typed} onChoose={(address) => choose({ address })} />
        {typed !== '' && <SendTo input={typed} onPress={() => void chooseTyped(typed)} />}
      </KeyboardAwareScrollView>
      {isBusy && <LoadingLine />}
    </ScreenContainer>
  );
}

/** Says above the page what is sent, and on which network. */
function useAssetHeader(what: ToSend) {
  const { t } = useTranslation();
  // The symbol steps in where the name is null or undefined, but not where it is an empty string.
  const name = 'token' in what ? (what.token.name ?? what.token.symbol) : getNFTName(what.nft.name, what.nft.token_id);
  const title = t('web3.send.input.header', { token_name: name });
  const subtitle = t('wallet.web3.token_network.label', { blockchain_name: chainOf(what).name });
  // This hook runs in the component that holds the input, so it runs again on each keystroke.
  // useCallback keeps handing over the same header function until title or subtitle changes.
  useNavigationHeader({
    navigation: useNavigation(),
    title,
    headerTitle: useCallback(() => <HeaderTitleWithSubtitle title={title} subtitle={subtitle} />, [title, subtitle]),
  });
}

const loading = (
  <Box px="m">
    <RowShapes length={1} />
  </Box>
);

/**
 * The type of onChoose is taken from the hook, so a change to the parameters of choose shows up
 * here at compile time.
 */
type OwnWalletProps = { token: W3WToken; onChoose: ReturnType<typeof useChooseRecipient>['choose'] };

function OwnWallet({ token, onChoose }: OwnWalletProps) {
  const { t } = useTranslation();
  const name = useQueryDovraUsernameMe().data?.data.payload?.username;
  const own = useDovraWallet(token);
  // Given to the row that stands there when no wallet is to be had, so a tap on it explains itself
  // instead of choosing anything.
  const tellClosed = () =>
    void SnackbarService.show({ type: 'danger', description: t('web3.send.my_address.snackbar.error') });
  // An address to send to exists just in the filled case. There the username goes along with it,
  // and a wallet that is not named is passed on as 'RETAIL'. The extra line below the row is for
  // 'PRO' alone.
  return (
    <Section of={own} isWide loading={loading} empty={<DovraWalletRow name={name} isClosed onPress={tellClosed} />}>
      {(to) =>
        to && (
          <>
            <DovraWalletRow
              name={name}
              wallet={to.wallet}
              onPress={() => onChoose({ address: to.address, name }, to.wallet ?? 'RETAIL')}
            />
            {to.wallet === 'PRO' && (
              <Text variant="label12" color="inkTertiary" px="m" pb="xs">
                {t('web3.send.my_address.info')}
              </Text>
            )}
          </>
        )
      }
    </Section>
  );
}

type LatestProps = { what: ToSend; typed: string; onChoose: (address: string) => void };

/** Whom the customer has sent the like of it to, or those of them who fit what is typed. */
function Latest({ what, typed, onChoose }: LatestProps) {
  const { t } = useTranslation();
  // Follows the typed text after the search delay, while the row to send to takes the text at
  // once, so the two may differ for a moment. Lower case is for comparing alone: '0xAB' finds
  // '0xabcd', but the address handed on keeps its own letters, which matters on chains such as
  // Solana where case is part of the address.
  const keyword = useSettled(typed, useSearchDebounceDuration('W3WSelectRecipientScreen')).toLowerCase();
  const latest = useLatestRecipients(what);
  const found = latest.data?.filter((address) => address.toLowerCase().includes(keyword));
  // With nothing typed the empty keyword fits each address, so the whole list stays, and its title
  // is left out when there are none. In a search the title stands even without a hit.
  const isSearch = keyword !== '';
  return (
    <>
      {(isSearch || Boolean(found?.length)) && (
        <RecipientsTitle>
          {t(isSearch ? 'send.select_address.section_title.search_result' : 'web3.send.latest_address.section_title')}
        </RecipientsTitle>
      )}
      <Section of={{ ...latest, data: found }} isWide loading={loading}>
        {(addresses) =>
          addresses.map((address) => (
            <TouchableHighlight
              key={address}
              borderRadius="none"
              onPress={() => onChoose(address)}
              testID="btn-latest-recipient"
            >
              <RecipientAddress address={address} />
            </TouchableHighlight>
          ))
        }
      </Section>
    </>
  );
}

/** Whoever was typed, known or not. */
function SendTo({ input, onPress }: { input: string; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <RecipientRow
      avatar={
        <Tile>
          <Send width={18} height={18} />
        </Tile>
      }
      name={t('send.select_address.send_to', { input: input.startsWith('@') ? input : truncateAddress(input) })}
      detail={t('send.select_address.not_registered')}
      onPress={onPress}
      testID="btn-sent-to"
    />
  );
}
