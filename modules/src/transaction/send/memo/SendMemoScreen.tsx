/*
 * Asks for the memo that goes with an address, or for the customer's word that there is none. The
 * route brings the address, the wallet and the chosen network; the typed text and the tick box
 * together give the recipient, which goes onward through follow and useGoOnToAddress. Pressing the
 * button with neither a memo nor a tick leads nowhere and turns on the error at the field instead.
 */
import { K_BLOCKCHAIN_MEMO_NAME, K_WALLET_BLOCKCHAIN_BINANCE, K_WALLET_BLOCKCHAIN_RIPPLE } from 'modules/coins/public';
import { SimpleCheckbox } from 'modules/shared/controls/SimpleCheckbox';
import { LabelledInput } from 'modules/shared/form/LabelledInput';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useFollow } from 'modules/shared/screen/useFollow';
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { ScanQR } from 'packages/icons';
import { Box, Button, IconButton, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { DestinationLine } from '../steps/DestinationLine';
import { useSendHeader } from '../steps/SendHeader';
import { useGoOnToAddress } from '../steps/useGoOnToAddress';

/**
 * Translation keys for the networks that have an explanation of their own; the others show none.
 * Partial, so a lookup has to reckon with undefined.
 */
const K_DESCRIPTION_BY_BLOCKCHAIN: Partial<Record<string, string>> = {
  [K_WALLET_BLOCKCHAIN_BINANCE]: 'binance_chain_popup.memo.message',
  [K_WALLET_BLOCKCHAIN_RIPPLE]: 'ripple.popup.tag.message',
};

/** Where customers share one address, the memo says whose money it is. */
export default function SendMemoScreen() {
  const { colors, navigationService, route, t } = useCommonProps<'SendMemoScreen'>();
  const { address, wallet, walletChild } = route.params;
  const { blockchain, tokenSymbol, tokenType } = walletChild;
  const [typed, type] = useState('');
  // The tick locks the field, its paste button and the scanner but leaves the typed text alone, so
  // taking it off brings the text back into use.
  const [hasNone, setHasNone] = useState(false);
  // Set by the first press without a memo and kept from then on. Whether the error shows is worked
  // out on each render: typing 'a' clears it, deleting the letter brings it back, ticking the box
  // hides it.
  const [isWanted, setIsWanted] = useState(false);
  const { isBusy, follow } = useFollow();
  const goOnTo = useGoOnToAddress();
  useSendHeader(wallet, walletChild);

  // The name goes into the title, the field, the tick box and the button; a network without an
  // entry in the table gets 'Memo'.
  const memoName = K_BLOCKCHAIN_MEMO_NAME[blockchain] ?? 'Memo';
  const explanation = K_DESCRIPTION_BY_BLOCKCHAIN[blockchain];
  // Ticked means none, whatever stands in the field: it would lead the money to its owner.
  const memo = hasNone ? undefined : typed.trim();
  // The currency is the token symbol of the chosen network, not the wallet's group, so the
  // recipient stays tied to that network.
  const recipient = { address, currency: tokenSymbol, memo };
  // Spaces alone count as nothing: '  ' trims to '', which stops here and shows the error, while '
  // 123 ' goes on as '123'. With the box ticked it goes on with memo undefined.
  const goOn = () => {
    if (hasNone || memo) return void follow(() => goOnTo(recipient, { wallet, walletChild }));
    setIsWanted(true);
  };
  return (
    <ScreenContainer safeAreaTop={false}>
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1 }}
        footer={
          <Box px="m" py="xs">
            <Button loading={isBusy} onPress={goOn}>
              {t(hasNone ? 'send_memo.button.continue' : 'send_memo.with_memo.button.continue', { memoName })}
            </Button>
          </Box>
        }
      >
        <DestinationLine address={address} />
        <Box p="m" gap="m">
          <Text variant="h3" textAlign="center" accessibilityRole="header">
            {t('send_memo.title', { memoName, tokenType })}
          </Text>
          {explanation ? (
            <Text variant="label14" color="inkSecondary" textAlign="center">
              {t(explanation)}
            </Text>
          ) : null}
          <LabelledInput
            label={memoName}
            value={typed}
            onChange={type}
            error={isWanted && !hasNone && !memo ? t('form.error.required') : undefined}
            autoFocus
            autoCapitalize="none"
            autoCorrect={false}
            editable={!hasNone}
            // Everywhere else a memo may hold letters.
            keyboardType={blockchain === K_WALLET_BLOCKCHAIN_RIPPLE ? 'number-pad' : 'default'}
            returnKeyType="done"
            enableClipboard={!hasNone}
            clipboardText={t('general.button.paste')}
            right={
              <IconButton
                accessibilityLabel={t('send.scan.label')}
                disabled={hasNone}
                onPress={() => void navigationService.navigate('QRCodeScannerScreen', { onScanned: type })}
              >
                <ScanQR color={colors.productPrimary} />
              </IconButton>
            }
            testID="memo-input-field"
          />
          <SimpleCheckbox
            value={hasNone}
            onChange={setHasNone}
            label={t('send_memo.checkbox.label', { memoName })}
            testID="btn-checkbox"
          />
        </Box>
      </KeyboardAwareScrollView>
    </ScreenContainer>
  );
}
