import type { ReactNode } from 'react';
import { Box } from '../Box';
import { Text } from '../Text';
import type { ColorToken } from '../theme/theme';
import { EDGE } from './edge';

export const HeaderConfig = {
  largeHeaderTitleConfig: { fontFamily: 'NeueHaasDisplay-Mediu', fontSize: 28, lineHeight: 34 },
} as const;

/** Brings an icon button as close to the right edge as the back button is to the left one. */
export function HeaderRight({ children }: { children?: ReactNode }) {
  return <Box mr={EDGE}>{children}</Box>;
}

interface HeaderTitleWithSubtitleProps {
  title: string;
  subtitle: string;
  textColor?: ColorToken;
}

/** The system's header does not grow with the text. */
const MOST = 1.3;

export function HeaderTitleWithSubtitle({ title, subtitle, textColor }: HeaderTitleWithSubtitleProps) {
  return (
    <Box alignItems="center">
      <Text
        accessibilityRole="header"
        fontFamily="Inter-SemiBold"
        variant="label14"
        color={textColor}
        maxFontSizeMultiplier={MOST}
      >
        {title}
      </Text>
      <Text textAlign="center" variant="label12" color={textColor} maxFontSizeMultiplier={MOST}>
        {subtitle}
      </Text>
    </Box>
  );
}
