/*
 * Lays out the steps of the number change and account deletion requests below each other, with
 * sample data. The page elements are built once at module level, and each is then placed in a
 * navigation stack of its own. One form wraps them all, and a sample user is put into the auth
 * store before they render. Submitting does nothing, except on the deletion preview, where it
 * fails.
 */
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { Form, useForm } from 'modules/shared/form/form';
import { startValues as changeNumber } from 'modules/user/setting/requests/changeNumber/changeNumberForm';
import { RequestChangeNumberForm } from 'modules/user/setting/requests/changeNumber/RequestChangeNumberForm';
import RequestChangeNumberSuccessScreen from 'modules/user/setting/requests/changeNumber/RequestChangeNumberSuccessScreen';
import { BottomSheetAccountDeletionWarning } from 'modules/user/setting/requests/deleteAccount/BottomSheetAccountDeletionWarning';
import { RequestDeleteAccountPreview } from 'modules/user/setting/requests/deleteAccount/RequestDeleteAccountPreview';
import { RequestDeleteAccountReason } from 'modules/user/setting/requests/deleteAccount/RequestDeleteAccountReason';
import { RequestDeleteAccountReview } from 'modules/user/setting/requests/deleteAccount/RequestDeleteAccountReview';
import RequestDeleteAccountSuccessScreen from 'modules/user/setting/requests/deleteAccount/RequestDeleteAccountSuccessScreen';
import { HelpDeskClosed } from 'modules/user/setting/requests/HelpDeskClosed';
import { SelfieWithIDUpload } from 'modules/user/setting/requests/selfie/SelfieWithIDUpload';
import { useAuthBoundStore } from 'packages/auth';
import { queryClient } from 'packages/network/query/queryClient';
import { Box, useNavigationHeader } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

const Stack = createNativeStackNavigator<ParamListBase>();
const ignore = () => {};
/**
 * Empty counterpart of the known customer, with no phone number at all; the number form is shown
 * once with each.
 */
const unknown = { userName: '', userEmail: '' };
const known = { currentPhoneNumber: '6281234567890', userName: 'Sari Lestari', userEmail: 'sari@dovra.test' };

/**
 * The markup is percent-encoded because a bare "#" in the fill colour would begin the fragment of
 * the address and cut the image off there.
 */
const grey = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg"><rect width="100%" height="100%" fill="#8a8d9e"/></svg>')}`;
/**
 * About three to four, as 1024 / 1365 is 0.75. The grey rectangle is sized in percent, so it fills
 * whatever frame it is drawn in.
 */
const photo = { uri: grey, width: 1024, height: 1365 };
/**
 * Holds just the two callbacks; the photo is added per page, once as undefined and once as the
 * grey image.
 */
const selfie = { keep: ignore, forget: ignore };

/**
 * Starts from the values of the number change form and adds the deletion fields, so one form
 * object can serve both kinds of request. A field present in both would take the value given here.
 */
const deletion = {
  ...changeNumber(known),
  deleteReason: 'delete.reason.security.title',
  otherReasonText: '',
  deleteAccountReview: ['account.delete.check.1_title'],
};

/**
 * Creating these elements renders nothing yet; their components run only once Requests places
 * them. The keys just satisfy the array, since the wrapping boxes are keyed by index again. The
 * preview's submit returns a rejected promise, so pressing it leads into the failure path rather
 * than on to success.
 */
const pages: ReactNode[] = [
  <RequestChangeNumberForm key={0} known={known} onSubmit={ignore} />,
  <RequestChangeNumberForm key={1} known={unknown} onSubmit={ignore} />,
  <SelfieWithIDUpload key={2} selfie={{ ...selfie, photo: undefined }} onSubmit={ignore} />,
  <SelfieWithIDUpload key={3} selfie={{ ...selfie, photo }} onSubmit={ignore} />,
  <RequestChangeNumberSuccessScreen key={4} />,
  <Box key={5} bg="canvasElevation">
    <BottomSheetAccountDeletionWarning close={ignore} />
  </Box>,
  <RequestDeleteAccountReason key={6} onSubmit={ignore} />,
  <RequestDeleteAccountReview key={7} onSubmit={ignore} />,
  <RequestDeleteAccountPreview
    key={8}
    selfiePhoto={photo}
    isSubmitButtonDisabled={false}
    onSubmit={() => Promise.reject()}
  />,
  <RequestDeleteAccountSuccessScreen key={9} />,
  <HelpDeskClosed key={10} />,
];

/** The steps of the requests that support carries out. */
export default function Requests() {
  // Must come before the pages are returned, so that they read this user from the store while
  // rendering. It writes to the shared store on each render and does not restore what was there.
  useAuthBoundStore.getState().auth.setUser({
    id: '1',
    user_id: '1',
    email: 'sari@dovra.test',
    email_verified: true,
    fullname: 'Sari Lestari',
  });
  // Computed once and used as the screen options of all eleven stacks.
  const header = useNavigationHeader({});
  const form = useForm({ defaultValues: deletion });
  // A container per page keeps navigation inside one from moving the others. The page is passed as
  // a render function because it is a ready element, not a component, and it still receives the
  // form and query contexts from above.
  return (
    <QueryClientProvider client={queryClient}>
      <Form {...form}>
        {pages.map((page, index) => (
          <Box key={index} height={780} mb="xxl">
            <NavigationContainer>
              <Stack.Navigator screenOptions={header}>
                <Stack.Screen name="Page">{() => page}</Stack.Screen>
              </Stack.Navigator>
            </NavigationContainer>
          </Box>
        ))}
      </Form>
    </QueryClientProvider>
  );
}
