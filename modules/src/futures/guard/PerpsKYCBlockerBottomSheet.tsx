/*
 * Shows a sheet with one button towards the form and one that declines, and logs both the view and
 * the confirming press. It neither navigates nor closes by itself: whoever opens it passes in both
 * actions.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Rocket } from 'packages/icons/Rocket';
import { Button, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PERPS_KYC_CLICK_CTA_UPDATE_PERSONAL_INFO } from 'packages/tracking/events';
import { K_TRACKING_DOVRA_PAGE_VIEW_PERPS_KYC_INTRO } from 'packages/tracking/startEvents';
import { useEffect } from 'react';

type Props = { onClose: () => void; onConfirm: () => void };

/** Futures need more data: leads to the form. */
export function PerpsKYCBlockerBottomSheet({ onClose, onConfirm }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { logEvent } = useTracking();
  // Logged after the sheet is mounted and not during rendering, so further renders don't count as
  // new views while logEvent stays the same.
  useEffect(() => logEvent(K_TRACKING_DOVRA_PAGE_VIEW_PERPS_KYC_INTRO), [logEvent]);
  return (
    <SheetMessage
      image={<Rocket width={64} height={64} color={colors.productPrimary} />}
      title={t('pro.futures.kyc.update_info.title')}
      text={t('pro.futures.kyc.update_info.desc')}
    >
      <Button
        onPress={() => {
          logEvent(K_TRACKING_DOVRA_PERPS_KYC_CLICK_CTA_UPDATE_PERSONAL_INFO);
          // Only onConfirm is called here, not onClose, so the owner has to close the sheet as
          // part of confirming.
          onConfirm();
        }}
        testID="btn-update-personal-info"
      >
        {t('pro.futures.kyc.update_info.cta1')}
      </Button>
      <Button variant="secondary" onPress={onClose} testID="btn-close">
        {t('pro.futures.kyc.update_info.cta2')}
      </Button>
    </SheetMessage>
  );
}
