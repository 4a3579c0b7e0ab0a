/*
 * Draws the line pictures of clouds, keys and a wallet as SVG, with the colours of the current
 * theme. The cloud pictures share one frame, which paints the cloud first and then its children,
 * so a key or a badge lies on top of it. Those children place themselves in the frame's viewBox of
 * 180 by 122, not in the pixels it takes on the screen.
 */
import { useTheme } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

/**
 * Spread it before a width of one's own: a later prop wins, so the keys get 5 instead of 2.5.
 */
const pen = { strokeWidth: 2.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

const CLOUD = 'M52 92a24 24 0 0 1 2-48 36 36 0 0 1 68-6 28 28 0 0 1 6 54z';

/** The customer's own cloud, with what lies in it. */
function CloudPicture({ children }: { children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <Svg width={190} height={128} viewBox="0 0 180 122" fill="none" aria-hidden>
      <Path d={CLOUD} fill={colors.subduedProduct} stroke={colors.inkPrimary} {...pen} />
      {children}
    </Svg>
  );
}

/**
 * A missing key is dotted. The dash pattern on the group passes down to both shapes: a dash of 1
 * with round caps of 2.5 at either end makes a dot 6 long, and the gap of 9 keeps 4 clear.
 */
function Key({ isMissing = false }) {
  const { colors } = useTheme();
  const line = { stroke: isMissing ? colors.inkTertiary : colors.productPrimary, ...pen, strokeWidth: 5 };
  return (
    <G strokeDasharray={isMissing ? '1 9' : undefined}>
      <Circle cx={74} cy={64} r={10} {...line} />
      <Path d="M85 64h30M106 64v9M115 64v6" {...line} />
    </G>
  );
}

export const KeyInCloudPicture = () => (
  <CloudPicture>
    <Key />
  </CloudPicture>
);

export const NoKeyInCloudPicture = () => (
  <CloudPicture>
    <Key isMissing />
  </CloudPicture>
);

/** It is done: the key is safe. */
export function KeySafePicture() {
  const { colors } = useTheme();
  // The badge comes after the key, and its rim in the canvas colour sets it off from the cloud.
  return (
    <CloudPicture>
      <Key />
      <Circle cx={132} cy={92} r={16} fill={colors.successPrimary} stroke={colors.canvasPrimary} strokeWidth={3} />
      <Path d="m125 92 5 5 9-10" stroke={colors.staticLight} {...pen} />
    </CloudPicture>
  );
}

/** A wallet with a key of its own. */
export function OwnWalletPicture() {
  const { colors } = useTheme();
  return (
    <Svg width={220} height={170} viewBox="0 0 220 170" fill="none" aria-hidden>
      <Path d="M42 58 150 26a10 10 0 0 1 13 9v23" fill={colors.subduedProduct} stroke={colors.inkPrimary} {...pen} />
      <Rect x={32} y={56} width={150} height={92} rx={14} fill={colors.canvasPrimary} />
      <Rect x={32} y={56} width={150} height={92} rx={14} stroke={colors.inkPrimary} {...pen} />
      <Path d="M182 84h-34a18 18 0 0 0 0 36h34z" fill={colors.subduedProduct} stroke={colors.inkPrimary} {...pen} />
      <Circle cx={150} cy={102} r={5} fill={colors.productPrimary} />
      <G stroke={colors.productPrimary} {...pen} strokeWidth={5}>
        <Circle cx={64} cy={102} r={11} />
        <Path d="M76 102h32M98 102v10M108 102v7" />
      </G>
    </Svg>
  );
}
