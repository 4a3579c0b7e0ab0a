import { Voucher } from 'packages/icons';
import { TouchableOpacity } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

/** A dashed box, as if to be cut out, that reacts to a press. */
export const VoucherBox = ({ onPress, children }: { onPress: () => void; children: ReactNode }) => (
  <TouchableOpacity
    flexDirection="row"
    alignItems="center"
    gap="xs"
    minHeight={44}
    px="s"
    py="xs"
    bg="canvasStain"
    borderWidth={1}
    borderStyle="dashed"
    borderColor="outline"
    borderRadius="xs"
    onPress={onPress}
    testID="btn-voucher-codes"
  >
    <Voucher width={18} height={18} aria-hidden />
    {children}
  </TouchableOpacity>
);
