/*
 * Draws two pictures of equal height in the colours of the theme, so that they follow a change of
 * it. Their drawings are hidden from screen readers.
 */
import { HelpOutline } from 'packages/icons';
import { Box, useTheme } from 'packages/tessel-ui';
import { withAlpha } from 'packages/tessel-ui/theme/colour';
import Svg, { Circle, Path } from 'react-native-svg';

/**
 * Equal to the height of the viewBox below, so in a width of 320 the drawing of 200 by 153 keeps
 * that size and is centred. Another height here would scale it or leave room around it.
 */
const HEIGHT = 153;
/**
 * The constant type keeps 'round' a literal; widened to a string it would no longer fit the stroke
 * props.
 */
const pen = { strokeWidth: 2.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A plant that grows coins. */
export function PassiveIncomePicture() {
  const { colors } = useTheme();
  const line = { ...pen, stroke: colors.inkPrimary };
  return (
    <Svg width="100%" height={HEIGHT} viewBox="0 0 200 153" fill="none" aria-hidden>
      <Circle cx={100} cy={80} r={66} fill={colors.subduedProduct} />
      <Path d="M76 112h48l-6 30H82zM100 112V62" fill={colors.canvasPrimary} {...line} />
      <Path
        d="M100 92c-20 0-32-10-33-29 20 0 33 10 33 29zM100 76c0-18 11-29 32-31 0 20-11 31-32 31z"
        fill={colors.subduedSuccess}
        {...line}
      />
      <Circle cx={62} cy={50} r={13} fill={colors.canvasWarning} {...line} />
      <Circle cx={140} cy={34} r={13} fill={colors.canvasWarning} {...line} />
    </Svg>
  );
}

export function HelpPicture() {
  const { colors } = useTheme();
  return (
    <Box
      width="100%"
      height={HEIGHT}
      borderRadius="s"
      alignItems="center"
      justifyContent="center"
      style={{ backgroundColor: withAlpha(colors.productPrimary, 0.2) }}
    >
      <HelpOutline width={70} height={70} color={colors.productPrimary} aria-hidden />
    </Box>
  );
}
