/*
 * Leads through the form and then the photo, and sends both to support as one request. The form
 * lives above the two steps, so what was typed is still there when the photo is sent. What is
 * known is fixed at the first render and shapes the schema, the starting values and the fields
 * alike. After a successful request the time is stored, the success screen replaces this one and
 * the photo is forgotten.
 */
import { useNavigation } from '@react-navigation/native';
import { Form, useForm } from 'modules/shared/form/form';
import { fullNumber } from 'modules/shared/phone/phoneNumber';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useAuth } from 'packages/auth';
import { K_STORAGE_REQUEST_CHANGE_NUMBER_IMAGE_DATA, requestChangeNumberTimestampKey } from 'packages/auth/user';
import { PopupLoadingService } from 'packages/components';
import { defaultKVStore } from 'packages/storage';
import { useNavigationHeader } from 'packages/tessel-ui';
import { useState } from 'react';
import { HelpDeskClosed } from '../HelpDeskClosed';
import { requestChangePhoneNumberDescription, requestChangePhoneNumberSubject } from '../letters';
import { isHelpDeskOpen, useMutateRequestChangeNumber } from '../mutations';
import { SelfieWithIDUpload } from '../selfie/SelfieWithIDUpload';
import { type SelfiePhoto, useSelfie } from '../selfie/useSelfie';
import { useSteps } from '../useSteps';
import { createSchema, type KnownData, startValues } from './changeNumberForm';
import { RequestChangeNumberForm } from './RequestChangeNumberForm';

/** Asks support to move the account to another phone number: first the data, then a photo as proof. */
export default function RequestChangeNumberMainScreen() {
  const { t, i18n, route, navigationService } = useCommonProps<'RequestChangeNumberMainScreen'>();
  const { user } = useAuth();
  const selfie = useSelfie(K_STORAGE_REQUEST_CHANGE_NUMBER_IMAGE_DATA);
  const [step, setStep] = useSteps(selfie.forget);
  const { mutateAsync: request, isPending } = useMutateRequestChangeNumber();
  useNavigationHeader({ navigation: useNavigation(), title: t('account.change_phone.header') });

  // Kept from the first render: if the user's data changed later, a field could turn into plain
  // text while the schema and the form's values still followed the old data. With || an empty
  // parameter also falls back to the user's profile, which ?? would not do. The phone number comes
  // from the route alone.
  const [known] = useState<KnownData>(() => ({
    currentPhoneNumber: route.params?.currentPhoneNumber,
    userName: route.params?.userName || user?.fullname || '',
    userEmail: route.params?.userEmail || user?.email || '',
  }));
  const [schema] = useState(() => createSchema(known));
  // With onTouched a field shows its first error when the customer leaves it, and from then on is
  // checked at each change.
  const form = useForm({ schema, defaultValues: startValues(known), mode: 'onTouched' });

  const send = async (photo: SelfiePhoto) => {
    // The two phone entries are taken out because the letter needs them as full numbers; the name,
    // email and reason go into it as they are.
    const { currentPhoneNumber, newPhoneNumber, ...letter } = form.getValues();
    const lang = i18n.language;
    try {
      await PopupLoadingService.show();
      // The ! after fullNumber rests on the schema: the form's button opens the photo step only
      // while the form is valid, and a valid entry gives a number. A known current number is used
      // directly, as its entry in the form stays empty.
      await request({
        attachment: photo.uri,
        description: requestChangePhoneNumberDescription({
          ...letter,
          lang,
          currentPhoneNumber: known.currentPhoneNumber || fullNumber(currentPhoneNumber)!,
          newPhoneNumber: fullNumber(newPhoneNumber)!,
        }),
        email: letter.userEmail,
        subject: requestChangePhoneNumberSubject(lang),
      });
      // Written only once the request has succeeded, so a failed try leaves no time behind. The
      // key depends on the email given in the form.
      defaultKVStore.set(requestChangeNumberTimestampKey(letter.userEmail), new Date().toISOString());
      // Under the popup, so that nobody can send the same photo twice.
      await navigationService.replace('RequestChangeNumberSuccessScreen');
      // Comes last, because a failed request must keep the photo for the next try.
      selfie.forget();
    } catch {
      // The customer has been told, and everything stays as it is for another try.
    } finally {
      await PopupLoadingService.hide();
    }
  };

  // Stands after all the hooks, since React needs them to run in the same order at each render.
  if (!isHelpDeskOpen()) return <HelpDeskClosed />;
  return (
    <Form {...form}>
      {step === 0 ? (
        <RequestChangeNumberForm known={known} onSubmit={() => setStep(1)} />
      ) : (
        <SelfieWithIDUpload selfie={selfie} isSubmitButtonDisabled={isPending} onSubmit={(photo) => void send(photo)} />
      )}
    </Form>
  );
}
