/*
 * Draws a text field with a paste and a scan button, all three of which report through the one
 * onChangeText. The parent owns the text and passes it back as value; the bar itself only knows
 * whether it has the focus, for the colour of its border. While isLocked is set, typing, pasting
 * and scanning are all off.
 */
import { cleanAddress, getAddress } from 'modules/shared/addresses/scannedAddress';
import { useTranslation } from 'packages/i18n';
import { ScanQR } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { pasteText } from 'packages/platform/clipboard';
import { Box, Button, IconButton, useTheme } from 'packages/tessel-ui';
import { BareInput } from 'packages/tessel-ui/fields/BareInput';
import { useState } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';

type Props = { currencyGroup: string; value: string; isLocked: boolean; onChangeText: (text: string) => void };

/** Takes a name, a username or an address: typed, pasted or scanned. */
export function AddressBookSearchBar({ currencyGroup, value, isLocked, onChangeText }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [isFocused, setFocused] = useState(false);
  // Serves as placeholder and accessibility label alike, so the field still has a name once text
  // hides the placeholder.
  const hint = t(currencyGroup === 'IDR' ? 'send.select_address.idrt' : 'send.select_address.input.search_contact');
  const scan = () =>
    void navigationService.navigate('QRCodeScannerScreen', {
      // Scanned text goes through getAddress first and cleanAddress after it, while typed text
      // reaches onChangeText as it is.
      onScanned: (text) => onChangeText(cleanAddress(getAddress(text))),
    });
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      minHeight={52}
      mx="m"
      pl="m"
      borderWidth={1}
      borderColor={isFocused ? 'productPrimary' : 'canvasOutline'}
      borderRadius="s"
    >
      <BareInput
        // An address is read to its end before it is used.
        multiline
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        spellCheck={false}
        editable={!isLocked}
        value={value}
        onChangeText={onChangeText}
        onFocusChange={setFocused}
        placeholder={hint}
        accessibilityLabel={hint}
        testID="input-search-username-walletaddress"
        style={[styles.input, growing]}
      />
      <Button variant="text-button" disabled={isLocked} onPress={() => void pasteText(onChangeText)} testID="btn-paste">
        {t('general.button.paste')}
      </Button>
      <IconButton accessibilityLabel={t('send.scan.label')} disabled={isLocked} onPress={scan} testID="btn-barcode">
        <ScanQR color={colors.productPrimary} />
      </IconButton>
    </Box>
  );
}

/**
 * One line takes 20 + 2 × 14 = 48, which fits the bar's least height of 52; a second line makes it
 * 68 and the bar grows with it.
 */
const styles = StyleSheet.create({ input: { flex: 1, paddingVertical: 14, lineHeight: 20 } });
/** Phones let the field grow by themselves. */
const growing = { fieldSizing: 'content' } as TextStyle;
