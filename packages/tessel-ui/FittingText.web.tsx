import { type ComponentRef, type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

const SMALLEST = 6;

type TextRef = ComponentRef<typeof Text>;

/** The size that each text has where there is room for it, and whether it has a smaller one now. */
const sizes = new Map<Element, { full: number; isShrunk: boolean }>();

function fitText(element: HTMLElement) {
  const known = sizes.get(element);
  if (!known) return;
  const setSize = (size: number) => {
    element.style.fontSize = `${size}px`;
    known.isShrunk = size < known.full;
  };
  if (known.isShrunk) setSize(known.full);
  // More than once, because a part in a size of its own stays as wide as it is.
  for (let size = known.full; element.scrollWidth > element.clientWidth && size > SMALLEST; ) {
    size = Math.floor(((size * element.clientWidth) / element.scrollWidth) * 10) / 10;
    setSize(size);
  }
  element.style.textOverflow = element.scrollWidth > element.clientWidth ? 'ellipsis' : '';
}

// One for all texts. It looks at them once the frame is laid out: to ask each for its width as it is drawn would lay the
// whole page out for each.
const observer = new ResizeObserver((entries) => {
  for (const { target } of entries) fitText(target as HTMLElement);
});

/** Has it measured with the next frame, whether or not its place has another size. */
const measure = (element: Element) => {
  observer.unobserve(element);
  observer.observe(element);
};

// A face that arrives late is wider or narrower than the one that stood in for it, in a place of the same size.
document.fonts?.addEventListener('loadingdone', () => {
  for (const element of sizes.keys()) measure(element);
});

/** A browser would cut a long figure off; this shrinks it until it fits its place, as phones do. */
export function FittingText({ ref, ...props }: TextProps & { ref?: Ref<TextRef> }) {
  const text = useRef<TextRef>(null);
  const size = useRef({ full: 0, isShrunk: false });
  const fitted = useRef('');
  useImperativeHandle(ref, () => text.current as TextRef);
  const { fontSize = 14, fontVariant } = StyleSheet.flatten(props.style) ?? {};
  const hasEvenDigits = fontVariant?.includes('tabular-nums') ?? false;

  useLayoutEffect(() => {
    const element = text.current as unknown as HTMLElement;
    sizes.set(element, size.current);
    return () => {
      observer.unobserve(element);
      sizes.delete(element);
    };
  }, []);

  useLayoutEffect(() => {
    const element = text.current as unknown as HTMLElement;
    const content = element.textContent ?? '';
    size.current.full = fontSize;
    // A price that moves is as wide as before.
    const shape = `${fontSize} ${hasEvenDigits ? content.replace(/\d/g, '0') : content}`;
    if (shape !== fitted.current) measure(element);
    fitted.current = shape;
  });

  return <Text {...props} ref={text} style={[props.style, styles.fitting]} />;
}

// Half a point too much shows in no digit, but would already turn the last of them into three dots.
const styles = StyleSheet.create({ fitting: { textOverflow: 'clip' } as TextStyle });
