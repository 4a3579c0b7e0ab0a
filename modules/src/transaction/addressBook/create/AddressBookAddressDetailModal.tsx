/*
 * Asks for the owner of a new address in a full-screen step. The parent opens it by passing a
 * contact and hears through `closeModal` how it ended.
 */
import { OwnerForm } from 'modules/contacts/public';
import type { BlockchainContact } from 'modules/transaction/send/recipient/public';
import { KeyboardAwareScrollView } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { FullScreenModal } from './FullScreenModal';

type Props = {
  /** The address that is about to be saved; the page is open while there is one. */
  preContact: BlockchainContact | undefined;
  /**
   * Called with the details after a submit and with nothing after going back, which is how the
   * parent tells saving from giving up.
   */
  closeModal: (details?: Pick<BlockchainContact, 'full_name' | 'residential_address'>) => void;
};

/** Who stands behind a new address. */
export function AddressBookAddressDetailModal({ preContact, closeModal }: Props) {
  const { t } = useTranslation();
  // The form is mounted only while there is a contact, so it starts afresh for the next address.
  return (
    <FullScreenModal
      title={t('settings.addressbook.header_new_address')}
      isVisible={preContact !== undefined}
      onClose={() => closeModal()}
    >
      {preContact && (
        <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ flexGrow: 1 }}>
          <OwnerForm
            owner={preContact}
            buttonText={t('send.save_address.button.save')}
            onSubmit={({ full_name, residential_address }) => closeModal({ full_name, residential_address })}
          />
        </KeyboardAwareScrollView>
      )}
    </FullScreenModal>
  );
}
