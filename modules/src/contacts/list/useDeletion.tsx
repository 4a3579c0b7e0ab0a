import { coverWhile } from 'packages/components/popup/coverWhile';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Button } from 'packages/tessel-ui';

/** Deletes a contact by its name once the customer is sure; `onDeleted` runs as soon as it has gone. */
export function useDeletion(remove: (name: string) => Promise<unknown>) {
  const { t } = useTranslation();
  return (name: string, onDeleted: () => void) =>
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <SheetMessage title={t('addressbook.popup.delete.title', { name })}>
          <Button
            variant="danger"
            onPress={() => {
              close();
              // The request says itself why it failed.
              coverWhile(() => remove(name)).then(onDeleted, () => {});
            }}
            testID="btn-delete"
          >
            {t('addressbook.popup.delete.button_delete')}
          </Button>
          <Button variant="tertiary" onPress={close}>
            {t('addressbook.popup.delete.button_cancel')}
          </Button>
        </SheetMessage>
      ),
    });
}
