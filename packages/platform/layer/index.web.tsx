import { Modal } from 'react-native';
import { MessagePlace } from './topmost';
import type { LayerProps } from './types';

/** The browser's form: a dialog that keeps the focus and gives it back to where it was. */
export function Layer({ children, onRequestClose, label }: LayerProps) {
  return (
    <Modal transparent onRequestClose={onRequestClose} accessibilityLabel={label}>
      {children}
      <MessagePlace />
    </Modal>
  );
}
