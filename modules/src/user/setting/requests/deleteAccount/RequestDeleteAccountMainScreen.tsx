/*
 * Leads through the reason, the review, the photo and a preview, and sends the request from the
 * last of them. The form and the photo are held here, above the steps, so that each step can use
 * what an earlier one gathered. The preview hands the email and the finished letter to send, which
 * adds the photo and the subject.
 */
import { useNavigation } from '@react-navigation/native';
import { Form, useForm } from 'modules/shared/form/form';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { K_STORAGE_REQUEST_DELETE_ACCOUNT_IMAGE_DATA } from 'packages/auth/user';
import { useNavigationHeader } from 'packages/tessel-ui';
import { HelpDeskClosed } from '../HelpDeskClosed';
import { requestDeleteAccountSubject } from '../letters';
import { isHelpDeskOpen, useMutateRequestDeleteAccount } from '../mutations';
import { SelfieWithIDUpload } from '../selfie/SelfieWithIDUpload';
import { useSelfie } from '../selfie/useSelfie';
import { useSteps } from '../useSteps';
import { startValues } from './deleteAccountForm';
import { markRequested, onceRequested } from './onceRequested';
import { RequestDeleteAccountPreview } from './RequestDeleteAccountPreview';
import { RequestDeleteAccountReason } from './RequestDeleteAccountReason';
import { RequestDeleteAccountReview } from './RequestDeleteAccountReview';

/** Asks support to delete the account. Nothing is deleted from here. */
export default onceRequested(function RequestDeleteAccountMainScreen() {
  const { t, i18n, navigationService } = useCommonProps();
  const selfie = useSelfie(K_STORAGE_REQUEST_DELETE_ACCOUNT_IMAGE_DATA);
  const [step, setStep] = useSteps(selfie.forget);
  const { mutateAsync: request, isPending } = useMutateRequestDeleteAccount();
  // No schema is given, unlike in the change-number form, so this form does not check its values
  // by one.
  const form = useForm({ defaultValues: startValues });
  useNavigationHeader({ navigation: useNavigation(), title: t('account.delete.header') });
  const { photo } = selfie;

  const send = async (email: string, letter: string) => {
    // The preview is rendered only with a photo, so this mainly narrows the type for the lines
    // below.
    if (!photo) return;
    // Nothing is caught here: a failure rejects the promise that the preview gets from onSubmit,
    // and the lines below do not run. The account is then not marked as requested, and the photo
    // is kept.
    await request({
      attachment: photo.uri,
      description: letter,
      email,
      subject: requestDeleteAccountSubject(i18n.language),
    });
    markRequested();
    await navigationService.resetWithFeatureStack('RequestDeleteAccountSuccessScreen');
    // Must come after the navigation. The last step is rendered only while there is a photo, so
    // forgetting it sooner would leave the page empty before the success screen appears.
    selfie.forget();
  };

  // Placed below the hooks, which React needs to run in the same order at each render.
  if (!isHelpDeskOpen()) return <HelpDeskClosed />;
  return (
    <Form {...form}>
      {step === 0 && <RequestDeleteAccountReason onSubmit={() => setStep(1)} />}
      {step === 1 && <RequestDeleteAccountReview onSubmit={() => setStep(2)} />}
      {step === 2 && <SelfieWithIDUpload selfie={selfie} onSubmit={() => setStep(3)} />}
      {step === 3 && photo && (
        <RequestDeleteAccountPreview selfiePhoto={photo} isSubmitButtonDisabled={isPending} onSubmit={send} />
      )}
    </Form>
  );
});
