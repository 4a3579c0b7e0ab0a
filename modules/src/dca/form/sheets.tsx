/*
 * Holds two bottom sheets and the functions that open them from outside a component. Each opener
 * passes the service's close function into its sheet, so the buttons can dismiss it. One sheet
 * explains a term of the form; the other appears when no further plan is accepted and offers a way
 * to the existing ones.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { BottomSheetService, Button } from 'packages/tessel-ui';

/** Explains the least amount of a basket, or the shares of its assets. */
export function DCACreationInfoBottomSheet({ isAllocation, onPress }: { isAllocation: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  // Becomes part of the translation keys below, so both words must match keys that exist under
  // dca.helper.
  const topic = isAllocation ? 'allocation' : 'minimum';
  return (
    <SheetMessage title={t(`dca.helper.${topic}.title`)} text={t(`dca.helper.${topic}.desc`)}>
      <Button onPress={onPress}>{t('dca.helper.cta')}</Button>
    </SheetMessage>
  );
}

export const showCreationInfo = (isAllocation: boolean) =>
  void BottomSheetService.show({
    renderContent: ({ close }) => <DCACreationInfoBottomSheet isAllocation={isAllocation} onPress={close} />,
  });

/** The exchange takes no further plan; one that goes makes room. */
export function DCAMaxPlanReachedBottomSheet({ close }: { close: () => void }) {
  const { t } = useTranslation();
  // The sheet is closed before the navigation stack is replaced, so it isn't left open over the
  // new screens.
  const showPlans = () => {
    close();
    void navigationService.resetBulkWithHomeScreen([{ name: 'DCASelectAssetScreen' }, { name: 'DCAScheduleScreen' }]);
  };
  return (
    <SheetMessage title={t('dca.schedule_limit.bottom_sheet.title')} text={t('dca.schedule_limit.bottom_sheet.desc')}>
      <Button onPress={close}>{t('dca.schedule_limit.bottom_sheet.cta1')}</Button>
      <Button variant="secondary" onPress={showPlans}>
        {t('dca.schedule_limit.bottom_sheet.cta2')}
      </Button>
    </SheetMessage>
  );
}

export const showMaxPlanReached = () =>
  void BottomSheetService.show({ renderContent: ({ close }) => <DCAMaxPlanReachedBottomSheet close={close} /> });
