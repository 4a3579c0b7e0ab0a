import { StepIndicator } from 'modules/shared/controls/StepIndicator';
import { Box, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

type Props = {
  /** How many of the three steps to a first deposit are done; nothing shows without it. */
  step?: number;
  picture?: ReactNode;
  title?: string;
  text?: ReactNode;
  children?: ReactNode;
};

/** The next step of somebody who is on the way to their first deposit. */
export const StepCard = ({ step, picture, title, text, children }: Props) => (
  <Box>
    {step !== undefined && <StepIndicator currentStep={step} isV2 />}
    {picture && (
      <Box alignItems="center" mt="l">
        {picture}
      </Box>
    )}
    {title && (
      <Text variant="h3" textAlign="center" accessibilityRole="header" mt="m">
        {title}
      </Text>
    )}
    {text && (
      <Text variant="label14" color="inkSecondary" textAlign="center" mt="xxxs">
        {text}
      </Text>
    )}
    {children && (
      <Box mt="m" gap="xs">
        {children}
      </Box>
    )}
  </Box>
);
