import { FormPage, OwnerForm } from 'modules/contacts/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';

/** Asks whoever sends to an address whose it is, and hands that back to the page that wants to know. */
export default function ProTravelRuleScreen() {
  const { route, t } = useCommonProps<'ProTravelRuleScreen'>();
  const { recipient, onSubmit } = route.params;
  const goBack = useGoBackOrHome();
  return (
    <FormPage title={t('send.fatf.header')}>
      <OwnerForm
        owner={recipient && { full_name: recipient.fullName, residential_address: recipient.residentialAddress }}
        buttonText={t('send.fatf.cta.next')}
        isShowInfo
        onSubmit={({ full_name, residential_address }) => {
          goBack();
          onSubmit({ fullName: full_name, residentialAddress: residential_address });
        }}
      />
    </FormPage>
  );
}
