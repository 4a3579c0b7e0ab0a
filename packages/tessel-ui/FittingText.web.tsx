import { type ComponentRef, type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

type TextRef = ComponentRef<typeof Text>;

/** A browser would cut a long figure off; this shrinks it until it fits its place, as phones do. */
export function FittingText({ ref, ...props }: TextProps & { ref?: Ref<TextRef> }) {
  const text = useRef<TextRef>(null);
  useImperativeHandle(ref, () => text.current as TextRef);
  const { fontSize = 14 } = StyleSheet.flatten(props.style) ?? {};

  useLayoutEffect(() => {
    const element = text.current as unknown as HTMLElement;
    const shrink = () => {
      element.style.fontSize = `${fontSize}px`;
      const share = element.clientWidth / element.scrollWidth;
      if (share < 1) {
        element.style.fontSize = `${Math.floor(fontSize * share * 10) / 10}px`;
      }
    };
    shrink();
    const observer = new ResizeObserver(shrink);
    observer.observe(element);
    // A face that arrives late is wider or narrower than the one that stood in for it, in a place of the same size.
    document.fonts?.addEventListener('loadingdone', shrink);
    return () => {
      observer.disconnect();
      document.fonts?.removeEventListener('loadingdone', shrink);
    };
  });

  return <Text {...props} ref={text} />;
}
