/*
 * Draws a chip as two layers: an outer box with fill, border and margins, and inside it a
 * touchable with the label and icons. The caller's colour tokens pass through `getPillColor`, then
 * `selected` chooses between the resting and the selected set. The chip holds no state, so a press
 * changes its look when the caller passes a new `selected`.
 */
import { CheckCircleFilled } from 'packages/icons/CheckCircleFilled';
import { ChevronDown } from 'packages/icons/ChevronDown';
import type { Ref } from 'react';
import type { View } from 'react-native';
import { Box, type BoxProps } from '../Box';
import type { IconComponent, IconProps } from '../iconComponent';
import { splitMargins } from '../styleProps';
import { Text, type TextProps } from '../Text';
import { withAlpha } from '../theme/colour';
import { useTheme } from '../theme/ThemeContext';
import type { ColorToken, SpacingToken } from '../theme/theme';
import { TouchableBase, type TouchableBaseProps } from '../touchables/TouchableBase';
import { getPillColor } from './getPillColor';

type PillsProps = Omit<TouchableBaseProps, 'background' | 'borderColor' | 'highlight' | 'ref'> & {
  selected?: boolean;
  /** Chooses the trailing icon: a picker's chevron, or the mark of one choice among many. */
  behavior?: 'single-select' | 'multiple-select' | 'dropdown';
  LeftIcon?: IconComponent;
  leftIconProps?: IconProps;
  leftIconToTextSpacing?: SpacingToken;
  /**
   * Drawn with `single-select`, the default; the other behaviours bring their own trailing icon.
   */
  RightIcon?: IconComponent;
  /**
   * Spread after size and colour, so it can replace them, as `leftIconProps` can.
   */
  rightIconProps?: IconProps;
  rightIconToTextSpacing?: SpacingToken;
  pillColor?: ColorToken;
  borderColor?: ColorToken;
  textColor?: ColorToken;
  selectedPillColor?: ColorToken;
  selectedBorderColor?: ColorToken;
  selectedTextColor?: ColorToken;
  /**
   * Replaces the default as a whole: without a `variant` in it, `label12` is not passed either.
   */
  textProps?: TextProps;
  /**
   * Handed to the touchable as its `background`, a name left out of these props.
   */
  backgroundRippleConfig?: TouchableBaseProps['background'];
  containerProps?: BoxProps;
  /**
   * Points at the inner touchable, while `ref` points at the outer box.
   */
  touchableRef?: Ref<View>;
  ref?: Ref<View>;
};

/** One chip. A row of chips is a row of these, and whoever draws the row keeps the choice. */
export function Pills({
  selected = false,
  behavior = 'single-select',
  disabled = false,
  LeftIcon,
  leftIconProps,
  leftIconToTextSpacing = 'xxxs',
  RightIcon,
  rightIconProps,
  rightIconToTextSpacing = 'xxxs',
  pillColor,
  borderColor,
  textColor,
  selectedPillColor,
  selectedBorderColor,
  selectedTextColor,
  borderWidth = 1,
  textProps = { variant: 'label12' },
  rippleColor,
  backgroundRippleConfig,
  testID = 'pills',
  containerProps,
  touchableRef,
  ref,
  width,
  height,
  borderRadius: _always,
  highlightEffectEnabled: _never,
  children,
  ...props
}: PillsProps) {
  const { colors } = useTheme();
  // Margins go to the outer box; inside the border they would push the touchable away from it.
  // `borderRadius` and `highlightEffectEnabled` were taken out of `props` above, so a caller can't
  // override the round shape through them.
  const [margins, touchableProps] = splitMargins(props);
  const look = getPillColor({
    customPillColor: pillColor,
    customBorderColor: borderColor,
    customTextColor: textColor,
    customSelectedPillColor: selectedPillColor,
    customSelectedBorderColor: selectedBorderColor,
    customSelectedTextColor: selectedTextColor,
  });
  // `Text` takes the token, while icons and the ripple need the colour it stands for.
  const inkToken = selected ? look.selectedTextColor : look.textColor;
  const ink = colors[inkToken];

  // An unselected `multiple-select` gives false and a `single-select` without `RightIcon` gives
  // undefined; both leave out the trailing box with its margin.
  const trailing = {
    'single-select': RightIcon && <RightIcon width={20} height={20} color={ink} {...rightIconProps} />,
    'multiple-select': selected && <CheckCircleFilled width={20} height={20} color={colors.productPrimary} />,
    dropdown: <ChevronDown width={12} height={12} color={ink} />,
  }[behavior];

  // Later spreads win: `containerProps` over the box's look and margins, `touchableProps` over the
  // touchable's defaults, such as its role. With 8 points of `hitSlop` above and below, a chip 28
  // points tall takes touches over 44.
  return (
    <Box
      ref={ref}
      alignItems="center"
      bg={selected ? look.selectedBackgroundColor : look.backgroundColor}
      borderColor={selected ? look.selectedBorderColor : look.borderColor}
      borderWidth={borderWidth}
      borderRadius="full"
      minHeight={20}
      opacity={disabled ? 0.6 : 1}
      width={width}
      height={height}
      {...margins}
      {...containerProps}
    >
      <TouchableBase
        ref={touchableRef}
        testID={testID}
        accessibilityRole="button"
        accessibilityState={{ disabled, selected }}
        disabled={disabled}
        alignItems="center"
        justifyContent="center"
        alignSelf="stretch"
        flexGrow={1}
        flexShrink={1}
        minHeight={20}
        px="s"
        py="xxs"
        borderRadius="full"
        // Drawn 28 points tall.
        hitSlop={{ top: 8, bottom: 8 }}
        rippleEffectEnabled
        rippleColor={rippleColor ?? withAlpha(ink, 0.12)}
        background={backgroundRippleConfig}
        {...touchableProps}
      >
        {/* Icons stand a little taller than the line: a chip keeps its height when it gets its mark. */}
        <Box flexDirection="row" alignItems="center" justifyContent="center">
          {LeftIcon && (
            <Box my={-2} mr={leftIconToTextSpacing}>
              <LeftIcon width={20} height={20} color={ink} {...leftIconProps} />
            </Box>
          )}
          <Text color={inkToken} fontFamily="Inter-SemiBold" testID={`${testID}-text`} {...textProps}>
            {children}
          </Text>
          {trailing && (
            <Box my={-2} ml={rightIconToTextSpacing}>
              {trailing}
            </Box>
          )}
        </Box>
      </TouchableBase>
    </Box>
  );
}
