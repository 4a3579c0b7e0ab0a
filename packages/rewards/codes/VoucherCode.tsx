/*
 * Shows a voucher code on one line beside a copy icon. A press first tells the parent through
 * `onPress`, then hands the code to the clipboard without waiting for the result.
 */
import { Copy } from 'packages/icons';
import { Text, useTheme } from 'packages/tessel-ui';
import { useClipboard } from 'packages/utils';
import { VoucherBox } from './VoucherBox';

type Props = { code: string | undefined; onPress: () => void };

/** One code, which a press copies. */
export function VoucherCode({ code, onPress }: Props) {
  const { colors } = useTheme();
  const { save } = useClipboard();
  const copy = () => {
    // Runs before the save, so the parent hears of the press whatever becomes of the copying.
    onPress();
    void save(code, { withPortal: true });
  };
  return (
    <VoucherBox onPress={copy}>
      <Text fontFamily="Inter-SemiBold" color="inkPrimary" numberOfLines={1} flex={1} testID="lbl-voucher-code">
        {code}
      </Text>
      <Copy width={18} height={18} color={colors.productPrimary} aria-hidden />
    </VoucherBox>
  );
}
