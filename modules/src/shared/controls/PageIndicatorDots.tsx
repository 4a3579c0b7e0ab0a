/*
 * Draws a row of dots, one for each page, and colours those that `activePage` names. It keeps no
 * state: a press hands the page to `onClickPage`, and the colour moves once the caller passes a
 * new `activePage`.
 */
import { Box, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import type { ColorToken, SpacingToken } from 'packages/tessel-ui/theme/theme';
import { memo } from 'react';

type Props = {
  totalPage: number;
  /**
   * Counted from 0. An array marks several dots at once, but one made anew at each render defeats
   * `memo`, which compares props by identity.
   */
  activePage: number | number[];
  /**
   * Without it the dots are disabled and only show.
   */
  onClickPage?: (page: number) => void;
  size?: number;
  /** The gap before every dot but the first. */
  ml?: SpacingToken;
  activeDotColor?: ColorToken;
  inactiveDotColor?: ColorToken;
};

/** Which pages of a carousel are shown. */
export const PageIndicatorDots = memo(function PageIndicatorDots({
  totalPage,
  activePage,
  onClickPage,
  size = 8,
  ml = 's',
  activeDotColor = 'productPrimary',
  inactiveDotColor = 'lightSecondary',
}: Props) {
  const { colors } = useTheme();
  const active = colors[activeDotColor] ?? colors.productPrimary;
  const inactive = colors[inactiveDotColor] ?? colors.lightSecondary;
  return (
    <Box flexDirection="row">
      {Array.from({ length: totalPage }, (_, page) => {
        // One form for both kinds: 2 becomes [2], and [1, 2] stays as it is.
        const isActive = [activePage].flat().includes(page);
        return (
          <TouchableHighlight
            key={page}
            ml={page === 0 ? undefined : ml}
            borderRadius={size / 2}
            hitSlop={{ top: 18, bottom: 18, left: 6, right: 6 }}
            disabled={!onClickPage}
            accessibilityLabel={`${page + 1}/${totalPage}`}
            accessibilityState={{ selected: isActive }}
            onPress={() => onClickPage?.(page)}
          >
            <Box
              width={size}
              height={size}
              borderRadius={size / 2}
              style={{ backgroundColor: isActive ? active : inactive }}
            />
          </TouchableHighlight>
        );
      })}
    </Box>
  );
});
