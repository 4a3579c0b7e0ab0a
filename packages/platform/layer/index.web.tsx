import { type ComponentRef, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { MessagePlace } from './topmost';
import type { LayerProps } from './types';

/** The app's own steps back pass through the browser's history too, a moment later. */
const OWN_STEP_MS = 100;

/** As on Android, going back closes what lies on top. The page beneath goes back as well: no browser can be held. */
function useCloseOnBack(close: LayerProps['onRequestClose']) {
  const onBack = useEffectEvent(() => close?.());
  useEffect(() => {
    const leave = () => onBack();
    const timer = setTimeout(() => window.addEventListener('popstate', leave), OWN_STEP_MS);
    return () => {
      clearTimeout(timer);
      window.removeEventListener('popstate', leave);
    };
  }, []);
}

/** The browser's form: a dialog that keeps the focus and gives it back to where it was. */
export function Layer({ children, onRequestClose, isClosing = false, label }: LayerProps) {
  useCloseOnBack(onRequestClose);
  const content = useRef<ComponentRef<typeof View>>(null);
  useLayoutEffect(() => {
    Object.assign(content.current!, { inert: isClosing });
  }, [isClosing]);
  return (
    <Modal transparent onRequestClose={onRequestClose} accessibilityLabel={label}>
      {/* Takes the focus first: on a button, the key that opened the dialog would press it when held a little long. */}
      <View ref={content} tabIndex={-1} style={styles.start}>
        {children}
      </View>
      <MessagePlace />
    </Modal>
  );
}

const styles = StyleSheet.create({ start: { flex: 1, outlineWidth: 0, outlineStyle: 'solid' } });
