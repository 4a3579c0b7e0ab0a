/*
 * Draws a push button in two layers: an outer box with colour, border, size and margins, and a
 * touchable inside that takes the press and shows ripple and highlight. `getButtonColors` turns
 * the variant and the custom tokens into one look for both. Props that the button doesn't take by
 * name go to the touchable, except height and margins, which belong to the box.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { ActivityIndicator, type View } from 'react-native';
import { Box, type BoxProps } from '../Box';
import type { IconComponent, IconProps } from '../iconComponent';
import { useClearOfMessages } from '../snackbar/controlsInView';
import { splitMargins } from '../styleProps';
import { Text, type TextProps } from '../Text';
import { toRgb, withAlpha } from '../theme/colour';
import { useTheme } from '../theme/ThemeContext';
import type { ColorToken, RadiusToken, SpacingToken } from '../theme/theme';
import { MIN_TARGET, reachOf } from '../touchables/reach';
import { TouchableBase, type TouchableBaseProps } from '../touchables/TouchableBase';
import { type ButtonVariant, getButtonColors } from './getButtonColors';

/**
 * Left out is what the button sets on the touchable itself, and `ref`, which here means the outer
 * box.
 */
export type ButtonProps = Omit<
  TouchableBaseProps,
  'background' | 'borderColor' | 'borderRadius' | 'borderless' | 'highlight' | 'ref'
> & {
  variant?: ButtonVariant;
  /** Shows a spinner in place of icon and label, and takes no press. */
  loading?: boolean;
  Icon?: IconComponent;
  iconProps?: IconProps;
  iconToTextSpacing?: SpacingToken;
  /** Puts the icon behind the label. */
  reverseIcon?: boolean;
  /**
   * Spread after the label's own props, so a colour in here wins over `textColor`.
   */
  textProps?: TextProps;
  buttonColor?: ColorToken;
  textColor?: ColorToken;
  borderColor?: ColorToken;
  highlightColor?: ColorToken;
  borderRadius?: RadiusToken;
  backgroundRippleConfig?: TouchableBaseProps['background'];
  /**
   * Spread last on the outer box, so it wins over size, margins and colours.
   */
  containerProps?: BoxProps;
  /**
   * Gets the inner view that takes the press, whereas `ref` gets the box around it.
   */
  touchableRef?: Ref<View>;
  ref?: Ref<View>;
};

/** The app's one push button. */
export function Button({
  variant = 'primary',
  loading = false,
  disabled = false,
  Icon,
  iconProps,
  iconToTextSpacing = 's',
  reverseIcon = false,
  textProps = { variant: 'label14' },
  buttonColor,
  textColor,
  borderColor,
  highlightColor,
  borderWidth,
  borderRadius = 's',
  rippleColor,
  backgroundRippleConfig,
  testID = 'button',
  containerProps,
  touchableRef,
  ref,
  width,
  children,
  ...props
}: ButtonProps) {
  const { colors } = useTheme();
  const surface = useRef<View>(null);
  // The button needs this view for itself as well, so the caller's ref is filled from its own.
  useImperativeHandle(touchableRef, () => surface.current!);
  useClearOfMessages(surface);
  // Only the copy loses the height: `props` still tells a height that is missing from one given as
  // undefined. When missing, the touchable is at least `MIN_TARGET` less both borders, so a border
  // of 1 leaves `MIN_TARGET - 2` inside and the whole comes to `MIN_TARGET`.
  const { height, ...others } = props;
  // Margins move to the outer box; on the touchable they would open a gap inside the coloured
  // surface.
  const [margins, touchableProps] = splitMargins(others);
  const look = getButtonColors({
    variant,
    customButtonColor: buttonColor,
    customTextColor: textColor,
    customBorderColor: borderColor,
    customBorderWidth: borderWidth as number | undefined,
    customHighlightColor: highlightColor,
  });
  const ink = colors[look.textColor];
  // The highlight starts from this colour. A transparent button gets the canvas colour at no
  // opacity in place of a token.
  const fill =
    look.backgroundColor === 'transparent' ? withAlpha(colors.canvasPrimary, 0) : colors[look.backgroundColor];

  const label = (
    <Text
      color={look.textColor}
      fontFamily="Inter-SemiBold"
      textAlign="center"
      testID={`${testID}-text`}
      {...textProps}
    >
      {children}
    </Text>
  );
  // Stays undefined without an `Icon`, and then the spacing beside the label falls away too.
  const icon = Icon && <Icon width={20} height={20} color={ink} {...iconProps} />;
  // For the third-party variant only, which pins its icon to this side. The label has the same
  // padding left and right, so it stays centred in the whole button.
  const edge = reverseIcon ? 'right' : 'left';

  // Loading and disabled both stop the press, but only a disabled button that isn't loading fades
  // to 0.6. `touchableProps` come last on the touchable and win over what is set there.
  return (
    <Box
      ref={ref}
      bg={look.backgroundColor}
      borderColor={look.borderColor}
      borderWidth={look.borderWidth}
      borderRadius={borderRadius}
      width={width}
      height={height}
      opacity={disabled && !loading ? 0.6 : 1}
      {...margins}
      {...containerProps}
    >
      <TouchableBase
        ref={surface}
        testID={testID}
        accessibilityRole="button"
        accessibilityState={{ disabled, busy: loading }}
        disabled={disabled || loading}
        flexGrow={1}
        flexShrink={1}
        // A height that is given but empty asks for a button as tall as its label.
        minHeight={'height' in props ? undefined : MIN_TARGET - 2 * look.borderWidth}
        p="xs"
        alignItems="center"
        justifyContent="center"
        borderRadius={borderRadius}
        hitSlop={reachOf(height)}
        rippleEffectEnabled
        rippleColor={rippleColor ?? withAlpha(ink, 0.12)}
        background={backgroundRippleConfig}
        highlight={{ startColor: toRgb(fill), endColor: toRgb(colors[look.highlightColor]) }}
        {...touchableProps}
      >
        {/* The label keeps its place behind the spinner, so that a button never changes its width. */}
        {variant === '3rd-party-button' ? (
          <Box alignSelf="stretch" justifyContent="center" opacity={loading ? 0 : 1}>
            <Box position="absolute" {...{ [edge]: 0 }}>
              {icon}
            </Box>
            <Box px={icon ? 'xxl' : 'none'}>{label}</Box>
          </Box>
        ) : (
          <Box
            flexDirection={reverseIcon ? 'row-reverse' : 'row'}
            alignItems="center"
            opacity={loading ? 0 : 1}
            borderColor={look.textColor}
            borderBottomWidth={variant === 'underlined-button' ? 1 : 0}
          >
            {icon && <Box {...{ [reverseIcon ? 'ml' : 'mr']: iconToTextSpacing }}>{icon}</Box>}
            <Box flexShrink={1}>{label}</Box>
          </Box>
        )}
        {loading && (
          <Box position="absolute">
            <ActivityIndicator size={20} color={ink} />
          </Box>
        )}
      </TouchableBase>
    </Box>
  );
}
