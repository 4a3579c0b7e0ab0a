/*
 * Draws the recipient part of the send form over the state that useRecipient owns; the one thing
 * kept here is whether the memo field has been left. A recipient out of the address book takes the
 * place of the inputs until that choice is ended. Otherwise the typed text decides: a customer who
 * was found shows as a card, a text that begins with @ brings nothing more, and anything else,
 * even an empty text, gets the network and memo fields.
 */
import { K_BLOCKCHAIN_MEMO_NAME } from 'modules/coins/public';
import { NetworkField, NetworkMark, RecipientRow } from 'modules/contacts/public';
import { chooseNetwork } from 'modules/pro/shared/public';
import { cleanAddress, getAddress } from 'modules/shared/addresses/scannedAddress';
import { ProfileAvatar } from 'modules/shared/avatar/ProfileAvatar';
import { SimpleCheckbox } from 'modules/shared/controls/SimpleCheckbox';
import { LabelledInput } from 'modules/shared/form/LabelledInput';
import { useTranslation } from 'packages/i18n';
import { HelpOutline, ScanQR } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Button, IconButton, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { EntryRow, NetworkLogo } from '../addressBook/EntryRow';
import { explainMemo } from './sheets';
import { isMeantAsUsername } from './useCustomerNamed';
import type { RecipientEntry } from './useRecipient';

type Props = { recipient: RecipientEntry; asset: string };

/** Who gets it: somebody out of the address book, a username, or an address on a network. */
export function RecipientFields({ recipient, asset }: Props) {
  const { t } = useTranslation();
  const { entry, change, choose, customer, named } = recipient;
  const openBook = () =>
    void navigationService.push('ProAddressBookScreen', {
      asset,
      // Choosing replaces the whole entry, so nothing of an earlier recipient lingers, and going
      // back then returns to this form.
      onPressItem: (contact) => {
        choose(contact);
        void navigationService.back();
      },
    });
  // The button on the saved card calls change with no values. That alone drops the saved contact,
  // and the inputs come back filled with the contact's username, or with the address, network and
  // memo.
  return (
    <Box gap="m">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s">
        <Text variant="h3" accessibilityRole="header" flexShrink={1}>
          {t('pro.withdraw.tray.confirm.address.label')}
        </Text>
        <TouchableOpacity hitSlop={12} onPress={openBook} testID="btn-choose-address">
          <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary">
            {t('pro.send.address_book.cta')}
          </Text>
        </TouchableOpacity>
      </Box>
      {entry.saved ? (
        <Box borderWidth={1} borderColor="outline" borderRadius="s" px="s">
          <EntryRow entry={entry.saved} noPadding />
          <TouchableOpacity
            alignSelf="flex-start"
            hitSlop={12}
            mb="s"
            onPress={() => change({})}
            testID="btn-change-address"
          >
            <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary">
              {t('pro.send.change_recipient.cta')}
            </Text>
          </TouchableOpacity>
        </Box>
      ) : (
        <>
          <TypedRecipient {...recipient} />
          {customer ? (
            <Box borderWidth={1} borderColor="outline" borderRadius="s" px="s" testID="card-customer">
              <RecipientRow
                noPadding
                avatar={<ProfileAvatar name={named.is === 'found' ? named.fullname : undefined} />}
                name={recipient.label || (named.is === 'found' && named.fullname) || customer.username}
                detail={[customer.username, recipient.label && named.is === 'found' && named.fullname]
                  .filter(Boolean)
                  .join('  •  ')}
                end={<NetworkMark />}
              />
            </Box>
          ) : (
            !isMeantAsUsername(entry.typed) && <OnNetwork recipient={recipient} asset={asset} />
          )}
        </>
      )}
    </Box>
  );
}

/**
 * The input, its error and the way to ask again. Typed and scanned texts both pass through
 * getAddress, a scanned one through cleanAddress as well.
 */
function TypedRecipient({ entry, change, named, isOwnUsername, isValid, network, check }: RecipientEntry) {
  const { t } = useTranslation();
  const { typed } = entry;
  const isNobody = isMeantAsUsername(typed) && typed.length > 1 && named.is === 'nobody';
  // One error at a time, the first that applies. The comparison with false matters: undefined
  // means that there is no verdict on the address, and that must not read as a wrong one.
  const error = isOwnUsername
    ? t('send.snackbar.own_username')
    : isNobody
      ? t('send.select_address.not_registered.popup.title')
      : isValid === false
        ? t('send.camera.form.wallet_address.error', { blockchain_name: network })
        : undefined;
  // Only a lost answer is worth asking for again; nobody is an answer in itself.
  const askAgain = named.is === 'unknown' && isMeantAsUsername(typed) ? named.askAgain : undefined;
  // Stands in when the check of an address failed and left no verdict. The two can't both be set,
  // since one needs a leading @ and the other needs it absent.
  const checkAgain = isValid === undefined && check.isError && !isMeantAsUsername(typed) ? check.refetch : undefined;
  return (
    <>
      <LabelledInput
        label={t('pro.send.recipient.label')}
        value={typed}
        // A code or a message may hold a link that asks for a payment.
        onChange={(text) => change({ typed: getAddress(text) })}
        error={error}
        isShowErrorMessage={Boolean(error)}
        autoCapitalize="none"
        autoCorrect={false}
        enableClipboard
        clipboardText={t('general.button.paste')}
        right={<ScanButton onScanned={(text) => change({ typed: cleanAddress(getAddress(text)) })} />}
        testID="input-recipient"
      />
      {(askAgain ?? checkAgain) && (
        <Button variant="text-button" onPress={() => void (askAgain ?? checkAgain)?.()} testID="btn-check-again">
          {t('pro.send.check_again.cta')}
        </Button>
      )}
    </>
  );
}

/**
 * The scanned text comes back through a callback in the route params, so the caller decides how to
 * read it.
 */
function ScanButton({ onScanned }: { onScanned: (text: string) => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <IconButton
      accessibilityLabel={t('send.scan.label')}
      onPress={() => void navigationService.navigate('QRCodeScannerScreen', { onScanned })}
    >
      <ScanQR color={colors.productPrimary} />
    </IconButton>
  );
}

/** What an address needs besides. */
function OnNetwork({ recipient, asset }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { entry, change, network, canHaveMemo, isMemoMissing } = recipient;
  // Set when the memo field is first left, so that a form nobody has touched doesn't start with an
  // error. It stays set for as long as this component is mounted.
  const [isMemoWanted, setMemoWanted] = useState(false);
  // Ticking the box for no memo makes isMemoMissing false, which clears the error at once.
  const memoError = isMemoWanted && isMemoMissing ? t('form.error.required') : undefined;
  // A network that the table has no name for, or none chosen yet, falls back to the plain word.
  const memoName = K_BLOCKCHAIN_MEMO_NAME[network ?? ''] ?? 'Memo';
  const choose = () => {
    // The recipient or memo field may still have the keyboard open when the chooser is called.
    Keyboard.dismiss();
    chooseNetwork({
      symbol: asset,
      transactionType: 'send',
      // A memo belongs to the network it was typed for. Without this reset, a memo or a ticked box
      // would carry over to a network where it means something else. Choosing the same network
      // again empties them too.
      onNetwork: (name) => change({ network: name, memo: '', hasNoMemo: false }),
    });
  };
  // Ticking the box locks the memo field but keeps its text in the entry. useRecipient leaves that
  // text out of its memo for as long as the box is ticked, and unticking brings it back.
  return (
    <>
      <NetworkField
        network={network ? { logo: <NetworkLogo name={network} />, name: network } : undefined}
        onPress={choose}
      />
      {canHaveMemo && (
        <Box gap="xxs">
          <LabelledInput
            label={memoName}
            value={entry.memo}
            onChange={(memo) => change({ memo })}
            onBlur={() => setMemoWanted(true)}
            error={memoError}
            isShowErrorMessage={Boolean(memoError)}
            editable={!entry.hasNoMemo}
            autoCapitalize="none"
            autoCorrect={false}
            enableClipboard={!entry.hasNoMemo}
            clipboardText={t('general.button.paste')}
            testID="input-memo"
          />
          <SimpleCheckbox
            value={entry.hasNoMemo}
            onChange={(hasNoMemo) => change({ hasNoMemo })}
            label={t('send_memo.checkbox.label', { memoName })}
            testID="btn-no-memo"
          />
          <TouchableOpacity
            flexDirection="row"
            alignItems="center"
            alignSelf="flex-start"
            gap="xxxs"
            hitSlop={12}
            onPress={explainMemo}
          >
            <Text variant="label12" color="productPrimary">
              {t('pro.send.memo.label')}
            </Text>
            <HelpOutline width={14} height={14} color={colors.productPrimary} aria-hidden />
          </TouchableOpacity>
        </Box>
      )}
    </>
  );
}
