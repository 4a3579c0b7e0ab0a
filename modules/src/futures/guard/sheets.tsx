/*
 * Bottom sheets that tell a customer what keeps them from trading futures. Each fills the shared
 * SheetMessage with translated wording and buttons, and leaves closing and further steps to its
 * caller through onClose and onConfirm. The practice sheet differs: it resets the demo and opens
 * the demo screen itself.
 */
import { KYCInProgressIllustration, VerifyIDReject } from 'modules/identity/public';
import { K_TRACKING_PERPS_CLICK_DEMO_STARTED, usePerpsStore } from 'modules/pro/core/public';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Rocket } from 'packages/icons/Rocket';
import { navigationService } from 'packages/navigation';
import { Box, Button, MarkedText, Text, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';

/** Futures are for grown-ups with an Indonesian identity card. */
export function BottomSheetAgeGuard({ onClose }: { onClose: () => void }) {
  // No onward step is offered here: the one button just calls onClose.
  const { t } = useTranslation();
  return (
    <SheetMessage
      title={t('pro.futures.kyc.restriction_21.title')}
      detail={
        <MarkedText
          variant="label14"
          color="inkSecondary"
          textAlign="center"
          mt="xs"
          i18nKey="pro.futures.kyc.restriction_21.desc"
          marks={['plain', 'strong']}
        />
      }
    >
      <Button onPress={onClose} testID="btn-close">
        {t('pro.futures.kyc.restriction_21.cta')}
      </Button>
    </SheetMessage>
  );
}

/** A trade for practice comes before anything else. */
export function PerpsDemoBlockerBottomSheet({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { logEvent } = useTracking();
  // The demo is reset before the screen opens, so that a new practice doesn't begin with what an
  // earlier one left, and the sheet is told to close before the navigation starts.
  const start = () => {
    logEvent(K_TRACKING_PERPS_CLICK_DEMO_STARTED);
    // Read through getState at the moment of the press, so the sheet doesn't subscribe to the
    // store and renders no more often for it.
    usePerpsStore.getState().demo.reset();
    onClose();
    void navigationService.navigate('PerpsDemoTradeScreen');
  };
  return (
    <SheetMessage
      image={<Rocket width={64} height={64} color={colors.productPrimary} />}
      title={t('pro.futures.demo.trading.kyc.blocker.title')}
      text={t('pro.futures.demo.trading.kyc.blocker.desc')}
    >
      <Button onPress={start}>{t('pro.futures.demo_entry.cta1')}</Button>
      <Button variant="text-button" onPress={onClose}>
        {t('pro.futures.demo_entry.cta2')}
      </Button>
    </SheetMessage>
  );
}

/**
 * The reason is required, but may be an empty string, which is what checks.tsx passes when the
 * record has no notes.
 */
type FailedProps = { onClose: () => void; onConfirm: () => void; reason: string };

/**
 * With an empty reason the box for it is left out altogether; otherwise the text is shown as it
 * came, untranslated. The first button leads back to verification through onConfirm, the second
 * only closes.
 */
export function PerpsKYCFailedBottomSheet({ onClose, onConfirm, reason }: FailedProps) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      image={<VerifyIDReject />}
      title={t('pro.futures.kyc.verification.failed.title')}
      text={t('pro.futures.kyc.verification.failed.desc')}
      detail={
        reason ? (
          <Box bg="canvasSecondary" borderRadius="s" p="m" mt="m">
            <Text variant="label14">{reason}</Text>
          </Box>
        ) : undefined
      }
    >
      <Button onPress={onConfirm} testID="btn-retry-verification">
        {t('pro.futures.kyc.verification.failed.cta1')}
      </Button>
      <Button variant="text-button" onPress={onClose} testID="btn-close">
        {t('pro.futures.kyc.verification.failed.cta2')}
      </Button>
    </SheetMessage>
  );
}

/**
 * While the answers are being checked there is nothing to confirm: checks.tsx passes its close
 * function as onConfirm, so the button merely dismisses the sheet.
 */
export function PerpsKYCPendingBottomSheet({ onConfirm }: { onConfirm: () => void }) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      image={<KYCInProgressIllustration />}
      title={t('pro.futures.kyc.verification.progress.title')}
      text={t('pro.futures.kyc.verification.progress.desc')}
    >
      <Button onPress={onConfirm} testID="btn-close">
        {t('kyc.verification.cta.progress')}
      </Button>
    </SheetMessage>
  );
}
