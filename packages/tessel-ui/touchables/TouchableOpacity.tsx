/*
 * Fades a `TouchableBase` while it is pressed and, on request, lays an unfading copy of its box
 * behind it. The copy needs the surface's measured size, so it follows the first layout.
 */
import { useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { splitStyleProps } from '../styleProps';
import { useTheme } from '../theme/ThemeContext';
import { TouchableBase, type TouchableBaseProps } from './TouchableBase';

export type TouchableOpacityProps = TouchableBaseProps & {
  /** Keeps the surface's own colour behind it while it fades, whatever lies under the row. */
  useBackgroundGuard?: boolean;
};

/** Fades while pressed. */
export function TouchableOpacity({ useBackgroundGuard, ...props }: TouchableOpacityProps) {
  return useBackgroundGuard ? <Guarded {...props} /> : <TouchableBase opacityEffectEnabled {...props} />;
}

function Guarded({ onLayout, ...props }: TouchableBaseProps) {
  const { theme } = useTheme();
  // Undefined until the surface has been laid out; no guard is drawn before that.
  const [size, setSize] = useState<{ width: number; height: number }>();
  const measure = (event: LayoutChangeEvent) => {
    const { width, height } = event.nativeEvent.layout;
    setSize({ width, height });
    onLayout?.(event);
  };
  // The guard repeats the surface's styles so that colour and corners match. Its overrides stand
  // last: they take it out of the flow, put it behind, and let the measured size beat any width or
  // height in those styles.
  return (
    <>
      <TouchableBase opacityEffectEnabled {...props} onLayout={measure} />
      {size && (
        <View
          pointerEvents="none"
          style={[
            splitStyleProps(props, theme).style,
            props.style,
            { position: 'absolute', top: undefined, bottom: 0, flex: undefined, zIndex: -1, ...size },
          ]}
        />
      )}
    </>
  );
}
