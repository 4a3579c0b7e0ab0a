import { Box, useTheme } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Rings } from './Rings';

interface RippleProps {
  /** A token name or a raw colour. */
  color?: ColorToken | (string & {});
  bgColor?: ColorToken | (string & {});
  children?: ReactNode;
}

const SIZE = 70;

/** Rings that spread from a disc without end: something is still under way. */
export function Ripple({ color = 'alertDanger', bgColor = 'staticLight', children }: RippleProps) {
  const { colors } = useTheme();
  const valueFor = (name: string) => colors[name as ColorToken] ?? name;
  return (
    <Box width={SIZE} height={SIZE} alignItems="center" justifyContent="center">
      <Rings size={SIZE} color={valueFor(color)} />
      <Box style={[StyleSheet.absoluteFill, { borderRadius: SIZE, backgroundColor: valueFor(bgColor) }]} />
      {/* In a browser a bare drawing would lie below the disc. */}
      <Box>{children}</Box>
    </Box>
  );
}
