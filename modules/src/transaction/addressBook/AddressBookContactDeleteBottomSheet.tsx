/*
 * Asks in a bottom sheet before a contact is deleted. The hook returns a function that opens the
 * sheet; the danger button closes it and sends the request, and the caller's callback follows only
 * on success.
 */
import type { AddressBookContact } from 'modules/transaction/send/recipient/public';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Button } from 'packages/tessel-ui';
import { useMutateDeleteContact } from './queries';

/** Deletes a contact once the customer is sure; `onDeleted` runs as soon as it has gone. */
export function useDeleteContact() {
  const { t } = useTranslation();
  const { mutateAsync: remove } = useMutateDeleteContact();
  // The contact's name is all that is read of the record: it fills the title and tells the request
  // what to delete.
  return ({ contact_name }: AddressBookContact, onDeleted: () => void) =>
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <SheetMessage title={t('addressbook.popup.delete.title', { name: contact_name })}>
          <Button
            variant="danger"
            onPress={() => {
              // A failure of the request ends in the empty handler below, so `onDeleted` doesn't
              // run.
              close();
              // The request says itself why it failed.
              coverWhile(() => remove(contact_name)).then(onDeleted, () => {});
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
