/*
 * Draws the input for a voucher code, with a button beside it that clears a filled field or pastes
 * into an empty one. The text belongs to the parent: typing, pasting and clearing all go through
 * onChange, and what shows is whatever code comes back.
 */
import { useTranslation } from 'packages/i18n';
import { Cross } from 'packages/icons';
import { pasteText } from 'packages/platform/clipboard';
import { Box, Button, IconButton, useTheme } from 'packages/tessel-ui';
import { BareInput } from 'packages/tessel-ui/fields/BareInput';
import { StyleSheet } from 'react-native';

type Props = {
  /**
   * Whether it is empty decides which button stands beside the input.
   */
  code: string;
  /**
   * Only turns the border red; the reason is drawn by the parent.
   */
  isWrong: boolean;
  /** While the code is on its way nobody changes it. */
  isBusy: boolean;
  /**
   * Gets the text as typed or pasted, spaces and small letters included, so the parent has to tidy
   * it. Clearing sends an empty text.
   */
  onChange: (text: string) => void;
};

export function VoucherCodeField({ code, isWrong, isBusy, onChange }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      minHeight={48}
      pl="m"
      pr="xxxs"
      borderWidth={1}
      borderRadius="s"
      borderColor={isWrong ? 'alertDanger' : 'outline'}
    >
      <BareInput
        autoFocus
        autoCapitalize="characters"
        autoComplete="off"
        autoCorrect={false}
        // Android would guess words, and double letters that come back as capitals.
        keyboardType="visible-password"
        spellCheck={false}
        readOnly={isBusy}
        value={code}
        onChangeText={onChange}
        accessibilityLabel={t('reward.voucher.label.title')}
        testID="input-voucher-code"
        style={styles.input}
      />
      {code ? (
        <IconButton onPress={() => onChange('')} accessibilityLabel={t('field.clear.label')} testID="btn-clear">
          <Cross width={20} height={20} color={colors.inkTertiary} />
        </IconButton>
      ) : (
        <Button variant="text-button" onPress={() => void pasteText(onChange)} testID="btn-paste">
          {t('general.button.paste')}
        </Button>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({ input: { flex: 1, fontSize: 16 } });
