/*
 * The frame shared by the three activation steps: indicator and caption above the title, content
 * in the middle, one button in the footer. Each page brings its own step number and decides what
 * going on means.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { SignInPage } from '../signIn/SignInPage';
import { HorizontalStepIndicator } from './HorizontalStepIndicator';

/**
 * The indicator's length on every step; it has to match the number of pages that use this frame.
 */
const STEPS = 3;

type Props = {
  step: number;
  testID: string;
  title: string;
  caption: string;
  /**
   * Without it the button carries the general text for going on.
   */
  cta?: string;
  /**
   * False disables the button, for a step that still waits for something.
   */
  isReady?: boolean;
  onContinue: () => void;
  children: ReactNode;
};

/** One step of the way to an authenticator, with its button at the foot. */
export function StepPage({ step, testID, title, caption, cta, isReady = true, onContinue, children }: Props) {
  const { t } = useTranslation();
  return (
    <SignInPage
      testID={testID}
      title={title}
      above={
        <>
          <HorizontalStepIndicator length={STEPS} progress={step} />
          <Text variant="label12" fontFamily="Inter-SemiBold" color="inkSecondary" mt="xl" mb="xxxs">
            {caption.toUpperCase()}
          </Text>
        </>
      }
      footer={
        <Button disabled={!isReady} onPress={onContinue} testID="btn-continue">
          {cta ?? t('settings.change_pin.button.continue')}
        </Button>
      }
    >
      <Box gap="m">{children}</Box>
    </SignInPage>
  );
}
