/*
 * Runs the deletion of a plan from a sheet with two buttons. What remove resolves to decides about
 * the sheet: close is called only on a truthy result, while the cancel button closes at once and
 * touches no plan. Nothing here leaves the page below.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Button } from 'packages/tessel-ui';
import { useMutateDeletePlanDCA } from '../changes';

/** Asks once more before a plan is deleted. It stays open when that fails. */
export function DCADeleteConfirmationBottomSheet({ close, id }: { close: () => void; id: string }) {
  const { t } = useTranslation();
  const remove = useMutateDeletePlanDCA({ from: 'detail' });
  return (
    <SheetMessage title={t('dca.delete.bottom_sheet.cta1')} text={t('dca.delete.bottom_sheet.desc')}>
      <Button
        variant="danger"
        onPress={() => void remove(id).then((isDeleted) => isDeleted && close())}
        testID="btn-delete-schedule"
      >
        {t('dca.delete.bottom_sheet.cta1')}
      </Button>
      <Button variant="text-button" onPress={close} testID="btn-back">
        {t('general.cta.cancel')}
      </Button>
    </SheetMessage>
  );
}
