import { Text } from 'packages/tessel-ui';
import type { TextProps } from 'packages/tessel-ui/Text';
import { useLayoutEffect, useRef } from 'react';
import { type Text as NativeText, StyleSheet } from 'react-native';

/** Browsers do not fit a text by themselves: the inner text is measured at full size and then scaled. */
export function ShrinkingText({ children, ...props }: TextProps) {
  const outer = useRef<NativeText>(null);
  const inner = useRef<NativeText>(null);
  const fit = () => {
    const [room, text] = [outer.current, inner.current] as unknown as [HTMLElement | null, HTMLElement | null];
    if (!room || !text) return;
    text.style.fontSize = '1em';
    text.style.fontSize = `${Math.min(1, room.clientWidth / text.offsetWidth)}em`;
  };
  useLayoutEffect(fit);
  return (
    <Text numberOfLines={1} {...props} ref={outer} onLayout={fit}>
      <Text ref={inner} onLayout={fit} style={styles.whole}>
        {children}
      </Text>
    </Text>
  );
}

// As a block of its own it tells when its font has arrived.
const styles = StyleSheet.create({ whole: { display: 'inline-block' as 'flex' } });
