/*
 * Draws a popup's card: image, title, description and children in a scrolling part, with the
 * buttons in a row or column under it. The scroll view reports its own height and that of its
 * content separately; both meet in a ref, and once both are known the owner hears through
 * onScrollable whether the content overflows. Popup uses that answer to turn swiping off.
 */
import { Box, Button, lightTheme, Text, useTheme } from 'packages/tessel-ui';
import type { TextProps } from 'packages/tessel-ui/Text';
import { type ReactNode, useRef } from 'react';
import { ScrollView } from 'react-native';
import type { PopupShowOptions } from './types';

export interface PopupCardProps extends Omit<PopupShowOptions, 'swipeDirection' | 'onClose'> {
  /** Tells whether the content is longer than the screen and has to scroll. */
  onScrollable?: (isScrollable: boolean) => void;
}

/** A text gets the look of its place; an element is shown as it is; an empty text is no line at all. */
const line = (value: ReactNode, look: TextProps) =>
  typeof value === 'string' || typeof value === 'number' ? value !== '' && <Text {...look}>{value}</Text> : value;

const titleLook = {
  variant: 'label14',
  fontFamily: 'Inter-SemiBold',
  textAlign: 'center',
  accessibilityRole: 'header',
} as const;
const descriptionLook = {
  variant: 'label14',
  color: 'inkPrimary',
  textAlign: 'center',
  mt: 'xxxs',
  mb: 'xs',
} as const;

/** The card of every popup. What it says scrolls when it is long; its buttons stay in reach. */
export function PopupCard({
  title,
  description,
  image,
  children,
  confirmText = 'OK',
  cancelText = 'Cancel',
  type = 'primary',
  showConfirm = true,
  showCancel = true,
  showCancelButtonBorder = false,
  isHorizontal = false,
  confirmButtonTestProps,
  onConfirm,
  onCancel,
  onScrollable,
}: PopupCardProps) {
  const { theme } = useTheme();
  // Line heights are derived from the label14 variant: if it had 20, the title would get 22 and
  // the description 24.
  const { lineHeight } = theme.textVariants.label14;
  // A ref and not state, since a new measurement needs no redraw of the card. Zero means not
  // measured yet.
  const heights = useRef({ room: 0, content: 0 });
  // Merges one height into the ref and reads both back, so the other keeps its last value.
  const measure = (height: Partial<typeof heights.current>) => {
    const { room, content } = Object.assign(heights.current, height);
    // The two callbacks come one by one, so nothing is told until both heights are above zero. The
    // extra 1 absorbs rounding: content of 400.6 in a room of 400 counts as fitting, 402 has to
    // scroll.
    if (room && content) onScrollable?.(content > room + 1);
  };
  // Side by side, a zero basis with equal growth gives both buttons the same width, however long
  // their labels are.
  const buttonBox = {
    mt: 'xs',
    flexGrow: isHorizontal ? 1 : undefined,
    flexBasis: isHorizontal ? 0 : undefined,
  } as const;
  // The scroll view may shrink but not grow: a short text leaves no gap above the buttons, a long
  // one gives way to them. Each button needs both its flag and its callback, so showConfirm
  // without onConfirm draws nothing.
  return (
    <Box
      bg="canvasElevation"
      borderRadius="s"
      borderWidth={1}
      borderColor={theme === lightTheme ? 'transparent' : 'canvasOutline'}
      shadowVariant="shadowL"
      mx="xs"
      p="xs"
      flexShrink={1}
    >
      <ScrollView
        style={{ flexGrow: 0, flexShrink: 1 }}
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        onLayout={({ nativeEvent }) => measure({ room: nativeEvent.layout.height })}
        onContentSizeChange={(_width, content) => measure({ content })}
      >
        {image && (
          <Box alignItems="center" pt="m" pb="xs">
            {image}
          </Box>
        )}
        <Box px="xs" pt="xs">
          {line(title, { ...titleLook, lineHeight: lineHeight * 1.1, mb: description || children ? 'none' : 'xs' })}
          {line(description, { ...descriptionLook, lineHeight: lineHeight * 1.2 })}
          {children}
        </Box>
      </ScrollView>
      <Box px="xs" pb="xs" flexDirection={isHorizontal ? 'row-reverse' : 'column'} columnGap="xs">
        {showConfirm && onConfirm && (
          <Box {...buttonBox}>
            <Button variant={type} onPress={onConfirm} {...confirmButtonTestProps}>
              {confirmText}
            </Button>
          </Box>
        )}
        {showCancel && onCancel && (
          <Box {...buttonBox}>
            <Button
              variant={showCancelButtonBorder ? 'secondary' : 'text-button'}
              buttonColor="transparent"
              onPress={() => onCancel(true)}
            >
              {cancelText}
            </Button>
          </Box>
        )}
      </Box>
    </Box>
  );
}
