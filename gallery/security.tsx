/*
 * Renders the screens of the security routes below each other, each under its name and in its own
 * navigation stack. A table pairs route names with sample parameters, and the component is looked
 * up in the app's own route map. A sample user goes into the auth store first, so the screens find
 * it when they render.
 */
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { routes } from 'modules/security/routes';
import { useAuthBoundStore } from 'packages/auth';
import { queryClient } from 'packages/network/query/queryClient';
import { Box, Text, useNavigationHeader } from 'packages/tessel-ui';

const Stack = createNativeStackNavigator<ParamListBase>();

/** Requests that wait for codes, as the exchange describes them. */
const identity = { payload: { phone_number: '6281234567890', country_code: '62' } };
const login = { url: '/v3/user/login/mfa', otpStrategy: 'use_login_api' };
/**
 * Base parameters for screens that wait for a code. The mask keeps the first two and last three
 * digits of 6281234567890. Spreading is shallow: an entry with its own fetchParams replaces this
 * object whole and does not inherit its url.
 */
const waiting = { onSuccess: () => {}, maskedIdentifier: '62*****890', fetchParams: { url: '/v3/' } };
/**
 * The compiler checks names against the route map, but parameters only as objects, so a misspelt
 * parameter goes unnoticed. Entries without a second element start with undefined parameters.
 */
const screens: [keyof typeof routes, object?][] = [
  ['OTPScreen', { ...waiting, fetchParams: login, channel: 'sms', phoneNumber: '6281234567890' }],
  ['OTPScreen', { ...waiting, fetchParams: { otpType: 'ekyc', data: identity }, channel: 'whatsapp' }],
  ['GOTPScreen', waiting],
  ['MFAGAuthOTPScreen', { ...waiting, phoneNumber: '6281234567890' }],
  ['MFAOTPScreen', waiting],
  ['MFAGauthScreen', waiting],
  ['MFAGauthOTPScreen', waiting],
  ['AccountSecurityScreen'],
  ['GoogleAuthActivateScreen'],
  ['GoogleAuthActivateDownloadAppScreen'],
  ['GoogleAuthActivateSecretKeyScreen'],
  ['GoogleAuthActivateSuccessScreen'],
  ['GoogleAuthDisableScreen'],
];

/** Screens that ask for codes or set them up; some of them are hard to meet in the app. */
export default function Security() {
  // Runs on each render, before the screens do, and replaces the user in the shared store without
  // restoring it.
  useAuthBoundStore.getState().auth.setUser({
    id: '1',
    user_id: '1',
    email: 'sari@dovra.test',
    email_verified: true,
    phone_number: '6281234567890',
  });
  const header = useNavigationHeader({});
  // Keyed by index because OTPScreen occurs twice, once for sms and once for whatsapp. Separate
  // containers let one route name appear in several stacks and keep their navigation apart.
  return (
    <QueryClientProvider client={queryClient}>
      {screens.map(([name, params], index) => {
        const entry = routes[name];
        return (
          <Box key={index} mb="xxl">
            <Text variant="h3" p="m">
              {name}
            </Text>
            <Box height={720}>
              <NavigationContainer>
                <Stack.Navigator screenOptions={header}>
                  <Stack.Screen name={name} component={entry.screen} initialParams={params} />
                </Stack.Navigator>
              </NavigationContainer>
            </Box>
          </Box>
        );
      })}
    </QueryClientProvider>
  );
}
