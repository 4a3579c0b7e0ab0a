import { type ComponentRef, type Ref, useCallback, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

const SMALLEST = 6;

type TextRef = ComponentRef<typeof Text>;

/** A browser would cut a long figure off; this shrinks it until it fits its place, as phones do. */
export function FittingText({ ref, ...props }: TextProps & { ref?: Ref<TextRef> }) {
  const text = useRef<TextRef>(null);
  const fitted = useRef('');
  const isShrunk = useRef(false);
  useImperativeHandle(ref, () => text.current as TextRef);
  const { fontSize = 14, fontVariant } = StyleSheet.flatten(props.style) ?? {};
  const hasEvenDigits = fontVariant?.includes('tabular-nums') ?? false;

  const fit = useCallback(() => {
    const element = text.current as unknown as HTMLElement;
    const setSize = (size: number) => {
      element.style.fontSize = `${size}px`;
      isShrunk.current = size < fontSize;
    };
    // What fits is only looked at: a long list would be laid out anew for each text that is touched.
    if (isShrunk.current) setSize(fontSize);
    // More than once, because a part in a size of its own stays as wide as it is.
    for (let size = fontSize; element.scrollWidth > element.clientWidth && size > SMALLEST; ) {
      size = Math.floor(((size * element.clientWidth) / element.scrollWidth) * 10) / 10;
      setSize(size);
    }
  }, [fontSize]);

  useLayoutEffect(() => {
    const content = (text.current as unknown as HTMLElement).textContent ?? '';
    // To measure is to lay out the whole page, and a price that moves is as wide as before.
    const shape = hasEvenDigits ? content.replace(/\d/g, '0') : content;
    if (shape !== fitted.current) fit();
    fitted.current = shape;
  });

  useLayoutEffect(() => {
    fit();
    const observer = new ResizeObserver(fit);
    observer.observe(text.current as unknown as HTMLElement);
    // A face that arrives late is wider or narrower than the one that stood in for it, in a place of the same size.
    document.fonts?.addEventListener('loadingdone', fit);
    return () => {
      observer.disconnect();
      document.fonts?.removeEventListener('loadingdone', fit);
    };
  }, [fit]);

  return <Text {...props} ref={text} />;
}
