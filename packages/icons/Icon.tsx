import { useTheme } from 'packages/tessel-ui/theme/ThemeContext';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import type { ComponentType, ReactNode } from 'react';
import type { ColorValue } from 'react-native';
import { Path, Svg, type SvgProps } from 'react-native-svg';

export type Paint = ColorValue | null;
export type IconProps = Omit<SvgProps, 'color'> & { color?: Paint };

/** The one pen that every line of the set is drawn with, on a grid of 24 with 2 points of air. */
export const pen = { strokeWidth: 1.75, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export function usePaint(color: Paint | undefined, token: ColorToken = 'inkPrimary') {
  const { colors } = useTheme();
  return color ?? colors[token];
}

interface Drawing {
  /** The colour when the caller gives none. */
  token?: ColorToken;
  /** Centre lines for the pen. */
  line?: string;
  /** Closed shapes, filled; one inside another is a hole. */
  solid?: string;
  /** What is painted otherwise, over the rest. */
  children?: ReactNode;
  SvgContainer?: ComponentType<SvgProps>;
}

export function Icon({
  color,
  token,
  line,
  solid,
  children,
  SvgContainer = Svg,
  width = 24,
  height = 24,
  viewBox = '0 0 24 24',
  ...canvas
}: IconProps & Drawing) {
  const paint = usePaint(color, token);
  return (
    <SvgContainer width={width} height={height} viewBox={viewBox} fill="none" {...canvas}>
      {solid ? <Path d={solid} fill={paint} fillRule="evenodd" /> : null}
      {line ? <Path {...pen} d={line} stroke={paint} /> : null}
      {children}
    </SvgContainer>
  );
}
