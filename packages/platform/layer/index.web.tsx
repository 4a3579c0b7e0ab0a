import { closeOnBack } from 'packages/platform/browserHistory/steps';
import { type ComponentRef, useEffect, useEffectEvent, useId, useLayoutEffect, useRef } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { MessagePlace } from './topmost';
import type { LayerProps } from './types';

/** The browser's form: a dialog that keeps the focus and gives it back to where it was. Its own title names it, if any. */
export function Layer({ children, onRequestClose, isClosing = false, label }: LayerProps) {
  const onBack = useEffectEvent(() => onRequestClose?.());
  useEffect(() => (isClosing ? undefined : closeOnBack(() => onBack())), [isClosing]);
  const content = useRef<ComponentRef<typeof View>>(null);
  useLayoutEffect(() => {
    Object.assign(content.current!, { inert: isClosing });
  }, [isClosing]);
  const titleId = useId();
  // Each time it is drawn: another sheet may have taken the place of the first.
  useLayoutEffect(() => {
    const element = content.current as unknown as HTMLElement;
    const title = element.querySelector('[role=heading]');
    if (!title) return;
    title.id ||= titleId;
    element.closest('[aria-modal]')?.setAttribute('aria-labelledby', title.id);
  });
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
