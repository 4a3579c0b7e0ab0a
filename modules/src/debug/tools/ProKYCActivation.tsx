/*
 * Shows the activation sheet with two agreements and a pair of buttons. Both ticks live in local
 * state and are gone once the sheet is unmounted. The confirming button closes the sheet only when
 * both are set, while the later button closes it regardless; either way close is the only effect
 * that leaves the component.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Button, Checkbox, MarkedText, Text } from 'packages/tessel-ui';
import { CheckboxState } from 'packages/tessel-ui/selection/CheckboxState';
import { type ReactNode, useState } from 'react';

type BoxProps = { isTicked: boolean; onChange: () => void; label: string; children: ReactNode };

/**
 * Holds no state of its own: the parent owns the tick and flips it in onChange.
 */
const Agreement = ({ isTicked, onChange, label, children }: BoxProps) => (
  <Box flexDirection="row" gap="s">
    <Checkbox
      accessibilityLabel={label}
      color="productPrimary"
      state={isTicked ? CheckboxState.CHECKED : CheckboxState.OFF}
      onChange={onChange}
    />
    <Box flex={1}>{children}</Box>
  </Box>
);

/**
 * Lets the sheet be rendered on its own, with no caller to close it.
 */
const nothing = () => {};

/** How the sheet looks that opens Dovra Pro to a customer. Nothing is sent. */
export function ProKYCActivation({ close = nothing }: { close?: () => void }) {
  const { t } = useTranslation();
  const [isTermsAgreed, setTermsAgreed] = useState(false);
  const [isSharingAgreed, setSharingAgreed] = useState(false);
  const onPressAgree = () => {
    // With one tick or none, a press does nothing and the sheet stays open.
    if (isTermsAgreed && isSharingAgreed) close();
  };

  return (
    <Box p="m" gap="m">
      <Text variant="h3" textAlign="center" accessibilityRole="header">
        {t('pro.blocker.activate.title')}
      </Text>
      <Text variant="label14" color="inkSecondary" textAlign="center">
        {t('pro.blocker.activate.desc')}
      </Text>
      <Agreement
        label={t('pro.blocker.activate.agree1').replace(/<.+?>/g, '')}
        isTicked={isTermsAgreed}
        onChange={() => setTermsAgreed(!isTermsAgreed)}
      >
        <MarkedText i18nKey="pro.blocker.activate.agree1" marks={['plain', close]} />
      </Agreement>
      <Agreement
        label={t('pro.blocker.activate.agree2')}
        isTicked={isSharingAgreed}
        onChange={() => setSharingAgreed(!isSharingAgreed)}
      >
        <Text variant="label14">{t('pro.blocker.activate.agree2')}</Text>
      </Agreement>
      <Box gap="xs">
        <Button onPress={onPressAgree}>{t('referral_v3.bottom_sheet.activate.cta.ok')}</Button>
        <Button variant="text-button" onPress={close}>
          {t('referral_v3.bottom_sheet.activate.cta.later')}
        </Button>
      </Box>
    </Box>
  );
}
