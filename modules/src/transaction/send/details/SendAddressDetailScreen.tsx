/*
 * Asks who owns an address and carries the answer on to the amount. A submit takes one of two
 * paths: a contact that already holds a blockchain address is updated behind the PIN, while any
 * other recipient is looked up and offered for saving. Both paths build the next screen's
 * parameters with the same helper.
 */
import { useNavigation } from '@react-navigation/native';
import { type OwnerDetails, OwnerForm } from 'modules/contacts/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useFollow } from 'modules/shared/screen/useFollow';
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { useNavigationHeader } from 'packages/tessel-ui';
import { useMutateUpdateContact } from '../recipient/contacts/queries';
import { offerToSaveContact } from '../recipient/contacts/SaveAddressContactBottomSheet';
import { useFindRecipient } from '../recipient/contacts/useFindRecipient';

/** The law wants to know who stands behind an address outside of the exchange. */
export default function SendAddressDetailScreen() {
  const { navigationService, route, t } = useCommonProps<'SendAddressDetailScreen'>();
  const { contact, blockchainAddress, wallet, walletChild } = route.params;
  const { mutateAsync: update } = useMutateUpdateContact();
  const findRecipient = useFindRecipient();
  const { isBusy, follow } = useFollow();
  useNavigationHeader({ navigation: useNavigation(), title: t('send.fatf.header') });

  // The contact's own address and memo win over those from the route. Without such a contact the
  // route has to bring blockchainAddress, or taking it apart throws.
  const sendTo = ({ full_name: fullName, residential_address: residentialAddress }: OwnerDetails) => {
    const { address, memo } = contact?.blockchain_contact ?? blockchainAddress;
    return { address, memo, fullName, residentialAddress, wallet, walletChild };
  };

  /** A saved contact keeps what was typed, which takes the customer's PIN. */
  const change = (id: string, { contact_name, ...details }: OwnerDetails) =>
    navigationService.navigate('AuthenticatePinScreen', {
      onAuthenticate: async () => {
        // Both outcomes become a boolean, so a rejected update leads back to the form instead of
        // escaping as an error. An empty name keeps the one the contact had.
        const isSaved = await coverWhile(() =>
          update({ id, contact_name: contact_name || contact?.contact_name, blockchain_contact: details }),
        ).then(
          () => true,
          () => false,
        );
        // The app may have been locked meanwhile, and opened by somebody else.
        if (!navigationService.isInView('AuthenticatePinScreen')) return;
        // In the place of the PIN: who goes back isn't asked for it again.
        if (isSaved) void navigationService.replace('SendAmountScreen', sendTo({ contact_name, ...details }));
        else void navigationService.back();
      },
    });

  const submit = (details: OwnerDetails) => {
    if (contact?.blockchain_contact) return void change(contact.id, details);
    // The contact name is taken out, so the offer to save gets only the address and the owner's
    // details.
    const { contact_name: _, ...person } = details;
    void follow(async () => {
      // The lookup has to come first, because its result goes into the offer.
      const known = await findRecipient(blockchainAddress);
      const goesOn = await offerToSaveContact({ ...blockchainAddress, ...person }, known);
      // The step is handed back as a function and not taken here, which leaves it to follow to run
      // it. When goesOn is false it does nothing.
      return () => goesOn && navigationService.navigate('SendAmountScreen', sendTo(details));
    });
  };

  return (
    <ScreenContainer safeAreaTop={false}>
      <KeyboardAwareScrollView
        bounces={false}
        bottomOffset={150}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1 }}
      >
        <OwnerForm
          owner={contact?.blockchain_contact}
          buttonText={t('send.fatf.cta.save_and_next')}
          isShowInfo
          isBusy={isBusy}
          onSubmit={submit}
        />
      </KeyboardAwareScrollView>
    </ScreenContainer>
  );
}
