/*
 * Shows one list for choosing who gets a currency, with all else as its header and footer, so
 * everything scrolls together. The trimmed text drives it: it goes to useContactSearch, hides the
 * last recipients and adds a final row that sends to the text itself. The ways decide which
 * contacts appear and which can be pressed. A typed text, a contact and a last recipient are all
 * handed to useChooseRecipient, whose isBusy locks the field and shows a loading line.
 */
import { InAppAnnouncementList, K_APP_ANNOUNCEMENT_SEND_SCREEN } from 'modules/announcements/public';
import type { SupportedCurrency } from 'modules/coins/public';
import { RecipientRow, RecipientsTitle, Tile } from 'modules/contacts/public';
import { AddressField } from 'modules/shared/addresses/AddressField';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { KeyboardAvoidingView } from 'packages/components';
import { LoadingLine } from 'packages/components/loaders';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Send } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Separator, Text, useTheme } from 'packages/tessel-ui';
import { truncateAddress } from 'packages/utils';
import { useState } from 'react';
import { AddressBookLastTransactions } from './AddressBookLastTransactions';
import { AvailableBlockchainEntryButton } from './AvailableBlockchainEntryButton';
import { AddressBookContactCard } from './cards/RecipientCard';
import type { AddressBookContact } from './contacts/api';
import { useChooseRecipient } from './useChooseRecipient';
import { useContactSearch } from './useContactSearch';
import type { SendWays } from './useSendWays';
import { Web3WalletEntry } from './web3Wallet/Web3WalletEntry';

/**
 * The ways have to belong to this same wallet; the parent gets them from useSendWays and mounts
 * this component once they are there.
 */
type Props = { wallet: SupportedCurrency; ways: SendWays };

/** Everybody whom a currency can go to: contacts, those of the last sends, and whoever is typed. */
export function RecipientSelectV2({ wallet, ways }: Props) {
  const { t } = useTranslation();
  const { currencyGroup, name, wallets } = wallet;
  // With no openTokens the row of networks gives way to a notice that the token can only go
  // between customers. Contacts without a username can't be pressed then.
  const { isInternalOpen, networks, openTokens } = ways;
  const [input, setInput] = useState('');
  // The field keeps the raw input, so that a space can be typed between two words. Search,
  // headings and the send row use the trimmed text, and spaces alone count as nothing typed.
  const typed = input.trim();
  const { isBusy, chooseTyped, chooseContact, chooseLast } = useChooseRecipient(wallet, ways);
  const symbols = wallets.map(({ tokenSymbol }) => tokenSymbol);
  // join() makes one string, such as 'A,B' for two tokens. Equal tokens are then an equal value on
  // each render, which a newly mapped array would not be.
  const { contacts, showMore } = useContactSearch(typed, symbols.join());

  // Decides whether a row can be pressed. A username is enough by itself; without one, the token
  // of the contact's address has to be open.
  const isOpen = ({ dovra_contact, blockchain_contact }: AddressBookContact) =>
    Boolean(dovra_contact?.username || openTokens.includes(blockchain_contact?.currency ?? ''));
  // Takes a contact out of the list altogether, where isOpen only switches it off. It does so in a
  // single case: a contact with a username, for IDR, while isInternalOpen is false. The same
  // contact stays in the list of any other currency.
  const isReachable = ({ dovra_contact }: AddressBookContact) =>
    !dovra_contact?.username || isInternalOpen || currencyGroup !== 'IDR';
  // Undefined until the contacts have come. The section for an empty list gets these rows in place
  // of the unfiltered contacts, so a result whose contacts were all filtered out counts as empty
  // and not as filled.
  const rows = contacts.data?.filter(isReachable);

  // When a search finds nobody there is no notice, since the row in the footer still offers to
  // send to the typed text. keyboardShouldPersistTaps lets a press on a row count at once;
  // otherwise the first tap would only close the keyboard.
  return (
    <KeyboardAvoidingView flex={1}>
      <StyledFlatList
        testID="RecipientSelectV2"
        keyboardShouldPersistTaps="handled"
        data={rows}
        keyExtractor={({ id }) => id}
        onEndReached={showMore}
        ListHeaderComponent={
          <>
            <InAppAnnouncementList screen={K_APP_ANNOUNCEMENT_SEND_SCREEN} additionalInfo={currencyGroup} />
            <Text variant="h2" accessibilityRole="header" px="m" pt="xs">
              {t('send.select_address.title')}
            </Text>
            {openTokens.length > 0 && (
              <AvailableBlockchainEntryButton
                wallets={networks}
                entryText={t('send.supported_blockchain.title', { VALUE: networks.length, count: networks.length })}
                onPress={() =>
                  void navigationService.navigate('SendAddressHelpScreen', { wallet: { ...wallet, wallets: networks } })
                }
              />
            )}
            <Box height={8} />
            <AddressField
              hint={t(`send.select_address.${currencyGroup === 'IDR' ? 'idrt' : 'input.search_contact'}`)}
              onScan={(onScanned) => void navigationService.navigate('QRCodeScannerScreen', { onScanned })}
              testID="input-search-username-walletaddress"
              value={input}
              isLocked={isBusy}
              onChangeText={setInput}
            />
            {openTokens.length === 0 && (
              <Box mx="m" mt="m" p="m" gap="xxxs" bg="canvasSecondary" borderRadius="s">
                <Text variant="label14" fontFamily="Inter-SemiBold">
                  {t('send.receive.card_title.only_between_dovra')}
                </Text>
                <Text variant="label12" color="inkSecondary">
                  {t('wallet.notice.dovra_only_token', { token_name: name })}
                </Text>
              </Box>
            )}
            <Web3WalletEntry wallet={wallet} />
            {!typed && <AddressBookLastTransactions wallet={wallet} openTokens={openTokens} onSelect={chooseLast} />}
            <RecipientsTitle>
              {t(`send.select_address.section_title.${typed ? 'search_result' : 'saved_address'}`)}
            </RecipientsTitle>
          </>
        }
        renderItem={({ item }) => (
          <AddressBookContactCard
            contact={item}
            isShowNetwork
            isShowTokenName={false}
            isSendBlockchainDisabled={!isOpen(item)}
            suffixTestID="address-book"
            onPress={isOpen(item) ? () => void chooseContact(item) : undefined}
          />
        )}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={
          <Section
            of={{ ...contacts, data: rows }}
            isWide
            loading={
              <Box px="m">
                <RowShapes length={3} />
              </Box>
            }
            empty={
              !typed && (
                <EmptyState
                  title={t('send.select_address.empty_state.title')}
                  text={t('send.select_address.empty_state.desc')}
                />
              )
            }
          />
        }
        ListFooterComponent={typed ? <SendTo input={typed} onPress={() => void chooseTyped(typed)} /> : undefined}
        contentContainerStyle={{ paddingBottom: 50 }}
      />
      {isBusy && <LoadingLine />}
    </KeyboardAvoidingView>
  );
}

/** Whoever was typed, known or not. */
function SendTo({ input, onPress }: { input: string; onPress: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Text that starts with @ is shown whole, the rest goes through truncateAddress, be it an
  // address or a name. This is for display only: the press passes on the full typed text.
  return (
    <RecipientRow
      avatar={
        <Tile>
          <Send width={18} height={18} color={colors.inkPrimary} />
        </Tile>
      }
      name={t('send.select_address.send_to', { input: input.startsWith('@') ? input : truncateAddress(input) })}
      detail={t('send.select_address.not_registered')}
      onPress={onPress}
      testID="btn-sent-to"
    />
  );
}
