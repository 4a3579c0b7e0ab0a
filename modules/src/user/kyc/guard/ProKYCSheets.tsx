/*
 * Provides the contents of three bottom sheets, which ask a customer to verify, to wait, or to try
 * again after a rejection. All three fill the same private layout with their own picture, words
 * and buttons. Whoever shows a sheet passes in `close`, and the contents call it once a button has
 * been pressed.
 */
import { ProductType } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { KYCIcon, KYCInProgressIllustration, VerifyIDReject } from '../illustrations/identityCards';
import { Rejection } from './prompts';

type SheetProps = {
  illustration: ReactNode;
  title: string;
  cta: string;
  /** Of the second button; without it there is one. */
  later?: string;
  /**
   * Belongs to the main button and has to close the sheet itself, because the layout calls `close`
   * only for the second button.
   */
  onPress: () => void;
  close: () => void;
  children: ReactNode;
};

function Sheet({ illustration, title, cta, later, onPress, close, children }: SheetProps) {
  return (
    <Box px="m" pb="m">
      <Box alignItems="center" mb="m">
        {illustration}
      </Box>
      <Text variant="h3" textAlign="center" accessibilityRole="header">
        {title}
      </Text>
      <Box mt="xs" mb="xl">
        {children}
      </Box>
      <Button onPress={onPress} testID="btn-kyc-sheet">
        {cta}
      </Button>
      {later ? (
        <Button variant="text-button" mt="xs" onPress={close} testID="btn-kyc-sheet-later">
          {later}
        </Button>
      ) : null}
    </Box>
  );
}

/**
 * Takes a string only; the sheet for a rejection puts its own component in this place.
 */
const Words = ({ children }: { children: string }) => (
  <Text variant="label14" color="inkSecondary" textAlign="center">
    {children}
  </Text>
);

/**
 * Returns a handler, so calling this during render does nothing yet. The navigation isn't awaited,
 * and the sheet closes right after it has been started.
 */
const verifyAnd = (close: () => void) => () => {
  void navigationService.navigate('KYCIntroScreen');
  close();
};

/**
 * ProductType.PRO has a sentence of its own; any other product is filled into the common one.
 */
export function ProKYCVerifyID({ close, product }: { close: () => void; product: ProductType }) {
  const { t } = useTranslation();
  return (
    <Sheet
      illustration={<KYCIcon />}
      title={t('kyc-blocker.tray.title')}
      cta={t('kyc-blocker.button.verify')}
      later={t('kyc-blocker.button.later')}
      onPress={verifyAnd(close)}
      close={close}
    >
      <Words>
        {product === ProductType.PRO ? t('pro.futures.kyc-blocker.tray.desc') : t('kyc-blocker.tray.desc', { product })}
      </Words>
    </Sheet>
  );
}

/**
 * Passes no `later`, so there is one button, and it only closes the sheet: the customer can do
 * nothing but wait.
 */
export function ProKYCVerifyInProgress({ close }: { close: () => void }) {
  const { t } = useTranslation();
  return (
    <Sheet
      illustration={<KYCInProgressIllustration />}
      title={t('kyc.verification.title.progress')}
      cta={t('kyc.verification.cta.progress')}
      onPress={close}
      close={close}
    >
      <Words>{t('kyc.verification.desc.progress')}</Words>
    </Sheet>
  );
}

/**
 * A retry leads to the same intro screen as a first verification. The reason is passed on
 * unchanged.
 */
export function ProKYCVerifyDenied({ close, reason }: { close: () => void; reason: string }) {
  const { t } = useTranslation();
  return (
    <Sheet
      illustration={<VerifyIDReject />}
      title={t('home.kyc_popup.rejected.title')}
      cta={t('home.kyc_popup.rejected.retry')}
      later={t('home.kyc_popup.rejected.maybelater')}
      onPress={verifyAnd(close)}
      close={close}
    >
      <Rejection reason={reason} />
    </Sheet>
  );
}
