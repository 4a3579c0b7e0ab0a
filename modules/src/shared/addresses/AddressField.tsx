import { useTranslation } from 'packages/i18n';
import { ScanQR } from 'packages/icons';
import { pasteText } from 'packages/platform/clipboard';
import { Box, Button, IconButton, useTheme } from 'packages/tessel-ui';
import { BareInput } from 'packages/tessel-ui/fields/BareInput';
import { useState } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import { cleanAddress, getAddress } from './scannedAddress';

type Props = {
  /** What belongs into it. */
  hint: string;
  value: string;
  isLocked: boolean;
  onChangeText: (text: string) => void;
  /** Opens a scanner, whose text is what follows in the code. */
  onScan: (take: (text: string) => void) => void;
  testID: string;
};

/** Takes an address, or what else names a recipient: typed, pasted or scanned. */
export function AddressField({ hint, value, isLocked, onChangeText, onScan, testID }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [isFocused, setFocused] = useState(false);
  const scan = () => onScan((text) => onChangeText(cleanAddress(getAddress(text))));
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
        testID={testID}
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

const styles = StyleSheet.create({ input: { flex: 1, paddingVertical: 14, lineHeight: 20 } });
/** Phones let the field grow by themselves. */
const growing = { fieldSizing: 'content' } as TextStyle;
