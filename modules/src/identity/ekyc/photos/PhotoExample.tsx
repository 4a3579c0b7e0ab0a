/*
 * Draws the small pictures that show how to hold a paper or oneself before the camera. Card,
 * Passport and Person are drawn around their own origin, and the caller places them with an SVG
 * transform inside a Finder, which adds the frame and the badge of right or wrong. The exported
 * sets pair a good example with a bad one, apart from CardGuide, which shows a good one alone.
 * Colours come from the theme, so nothing here is a fixed image.
 */
import { Box, useTheme } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

/**
 * Spread into shapes and groups alike; shapes inside a group inherit it. The width scales with the
 * drawing: at a scale of 0.42 a line of 2.5 becomes about 1 wide. The const assertion keeps round
 * as a literal, which the SVG props ask for.
 */
const pen = { strokeWidth: 2.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/**
 * The height serves twice, for the box and for the viewBox of 160 by that height. A box 140 wide
 * therefore draws at 140 / 160 = 0.875, while one wider than 160 draws at full size with room at
 * the sides. Children should leave the lowest 34 units free, where the badge lies: its centre is
 * 20 above the edge and its radius 12, plus half its border.
 */
type Props = { height: number; isGood: boolean; children: ReactNode };

/** A picture in a finder, with a verdict. */
function Finder({ height, isGood, children }: Props) {
  const { colors } = useTheme();
  const verdict = isGood ? colors.alertSuccess : colors.alertDanger;
  return (
    <Box flex={1} height={height} borderRadius="s" bg="canvasSecondary" overflow="hidden" alignItems="center">
      <Svg width="100%" height="100%" viewBox={`0 0 160 ${height}`} fill="none" aria-hidden>
        {children}
        <Circle cx={80} cy={height - 20} r={12} fill={verdict} stroke={colors.canvasSecondary} strokeWidth={3} />
        <Path
          d={isGood ? 'm-5 0 4 4 7-8' : 'm-4-4 8 8m0-8-8 8'}
          transform={`translate(80 ${height - 20})`}
          stroke={colors.staticLight}
          {...pen}
        />
      </Svg>
    </Box>
  );
}

/**
 * The card spans 112 by 72 around its origin, so translate(80 54) puts it from 24 to 136 across
 * and from 18 to 90 down, above the badge. The blur is no filter: the lines get fainter, and a
 * nearly opaque circle in the card's own colour is painted over them, which is why it comes last.
 */
function Card({ transform, isBlurred }: { transform: string; isBlurred?: boolean }) {
  const { colors } = useTheme();
  return (
    <G transform={transform}>
      <Rect
        x={-56}
        y={-36}
        width={112}
        height={72}
        rx={8}
        fill={colors.canvasPrimary}
        stroke={colors.inkPrimary}
        {...pen}
      />
      <Rect x={-46} y={-20} width={28} height={38} rx={4} fill={colors.productPrimary} />
      <Path
        d="M-8-18h50M-8-6h38M-8 6h44M-8 18h24"
        stroke={colors.lightSecondary}
        {...pen}
        opacity={isBlurred ? 0.3 : 1}
      />
      {isBlurred && <Circle cx={14} cy={-4} r={26} fill={colors.canvasPrimary} opacity={0.9} />}
    </G>
  );
}

/**
 * The scale is appended to the transform, so it works around the passport's own centre and doesn't
 * move it. At translate(116 168) and 0.42 the passport reaches from about 94 to 138 across, beside
 * the chin; at translate(86 104) and 0.62 it covers the face, which is the mistake to be shown.
 */
function Passport({ transform, scale = 1 }: { transform: string; scale?: number }) {
  const { colors } = useTheme();
  return (
    <G transform={`${transform} scale(${scale})`}>
      <Rect
        x={-52}
        y={-72}
        width={104}
        height={144}
        rx={8}
        fill={colors.canvasPrimary}
        stroke={colors.inkPrimary}
        {...pen}
      />
      <Path d="M-52 0H52" stroke={colors.inkPrimary} {...pen} />
      <Circle cx={0} cy={-36} r={18} stroke={colors.lightSecondary} {...pen} />
      <Path d="M-18-36h36M0-54c-10 10-10 26 0 36 10-10 10-26 0-36" stroke={colors.lightSecondary} {...pen} />
      <Rect x={-42} y={10} width={26} height={34} rx={4} fill={colors.productPrimary} />
      <Path d="M-8 14h48M-8 26h36M-8 38h42M-42 54h84M-42 62h84" stroke={colors.lightSecondary} {...pen} />
    </G>
  );
}

/**
 * The order of the paths matters, as each is filled and hides what lies beneath: shoulders, then
 * neck, then head. The eyes and mouth come last and switch the group's fill off, or the curve of
 * the mouth would be filled in.
 */
function Person({ transform }: { transform: string }) {
  const { colors } = useTheme();
  return (
    <G transform={transform} stroke={colors.inkPrimary} fill={colors.canvasPrimary} {...pen}>
      <Path d="M-64 150c2-50 28-74 64-78 36 4 62 28 64 78Z" />
      <Path d="M-14 46v26c0 12 28 12 28 0V46Z" />
      <Path d="M-32-8c0-28 12-44 32-44S32-36 32-8 18 52 0 52-32 20-32-8Z" />
      <Path d="M-12-4v2M12-4v2M-10 24c6 6 14 6 20 0" fill="none" />
    </G>
  );
}

/** How to photograph a paper: all of it in the frame, and how not to. */
export const PaperExamples = ({ isCard }: { isCard: boolean }) =>
  isCard ? (
    <>
      <Finder height={130} isGood>
        <Card transform="translate(80 54)" />
      </Finder>
      <Finder height={130} isGood={false}>
        <Card transform="translate(112 40) rotate(-16) scale(1.15)" isBlurred />
      </Finder>
    </>
  ) : (
    <>
      <Finder height={230} isGood>
        <Passport transform="translate(80 100)" />
      </Finder>
      <Finder height={230} isGood={false}>
        <Passport transform="translate(122 76) rotate(-16)" scale={1.15} />
      </Finder>
    </>
  );

/** An identity card in its frame, as wide as the page. */
export const CardGuide = () => (
  <Box flexDirection="row">
    <Finder height={230} isGood>
      <Card transform="translate(80 100) scale(2)" />
    </Finder>
  </Box>
);

/** The face and the paper beside each other, and how not to hold it. */
export const SelfieExamples = ({ isCard = false }: { isCard?: boolean }) => (
  <>
    <Finder height={250} isGood>
      <Person transform="translate(72 100)" />
      {isCard ? (
        <Card transform="translate(112 172) scale(0.56)" />
      ) : (
        <Passport transform="translate(116 168)" scale={0.42} />
      )}
    </Finder>
    <Finder height={250} isGood={false}>
      <Person transform="translate(80 100)" />
      {isCard ? (
        <Card transform="translate(84 108) scale(0.7)" />
      ) : (
        <Passport transform="translate(86 104)" scale={0.62} />
      )}
    </Finder>
  </>
);
