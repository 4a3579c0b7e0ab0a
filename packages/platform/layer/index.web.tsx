import { Modal, StyleSheet, View } from 'react-native';
import { MessagePlace } from './topmost';
import type { LayerProps } from './types';

/** The browser's form: a dialog that keeps the focus and gives it back to where it was. */
export function Layer({ children, onRequestClose, label }: LayerProps) {
  return (
    <Modal transparent onRequestClose={onRequestClose} accessibilityLabel={label}>
      {/* Takes the focus first: on a button, the key that opened the dialog would press it when held a little long. */}
      <View tabIndex={-1} style={styles.start}>
        {children}
      </View>
      <MessagePlace />
    </Modal>
  );
}

const styles = StyleSheet.create({ start: { flex: 1, outlineWidth: 0, outlineStyle: 'solid' } });
