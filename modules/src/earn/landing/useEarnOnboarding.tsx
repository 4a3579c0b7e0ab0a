/*
 * Shows a sheet with three bullets about earn the first time a component using the hook mounts,
 * and not again while the stored flag is there. The hook returns nothing, and the sheet is closed
 * by its button.
 */
import { Bullets } from 'modules/shared/rows/Bullets';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { defaultKVStore } from 'packages/storage';
import { BottomSheetService, Box, Button } from 'packages/tessel-ui';
import { useEffect } from 'react';

/** Belongs to the device. */
const K_EARN_ONBOARDED = '_earn_onboarded';

/** Tells once what earn is. */
export function useEarnOnboarding(): void {
  useEffect(() => {
    if (defaultKVStore.getString(K_EARN_ONBOARDED)) return;
    // Written before the sheet opens, so a second mount finds the flag even while the sheet is
    // still up.
    defaultKVStore.set(K_EARN_ONBOARDED, 'true');
    void BottomSheetService.show({ renderContent: EarnOnboardingBottomSheet });
  }, []);
}

function EarnOnboardingBottomSheet({ close }: { close: () => void }) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      title={t('earn.onboarding.title')}
      detail={
        <Box mt="m">
          <Bullets of={[t('earn.onboarding.desc1'), t('earn.onboarding.desc2'), t('earn.onboarding.desc3')]} />
        </Box>
      }
    >
      <Button onPress={close}>{t('earn.onboarding.cta')}</Button>
    </SheetMessage>
  );
}
