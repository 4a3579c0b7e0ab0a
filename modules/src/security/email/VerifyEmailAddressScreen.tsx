/*
 * Sends the code from the link to the exchange as soon as the screen opens, and shows one of four
 * views for the state of that request. Until there is an answer it is a loader; success and a
 * refused link share the `Outcome` layout with different texts and ways out; other failures offer
 * a retry. The route's `oobCode` is used for the first request and for each retry alike.
 */
import { useRoute } from '@react-navigation/native';
import { MailIllustration, useMutateVerifyEmail, useVerifyEmailAddressPopup } from 'modules/identity/public';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { ScreenContainer } from 'packages/components';
import { LoadingCircle, Ripple } from 'packages/components/loaders';
import { useLoadingPopup } from 'packages/components/popup/useLoadingPopup';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { Clock } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import type { RouteParams } from 'packages/navigation/routes';
import type { ApiError } from 'packages/network';
import { Box, Button, Text, useTheme } from 'packages/tessel-ui';
import { type ReactNode, useEffect } from 'react';

/** Where the link of the verification mail ends: it proves the address to the exchange. */
export default function VerifyEmailAddressScreen() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { oobCode } = (useRoute().params ?? {}) as NonNullable<RouteParams['VerifyEmailAddressScreen']>;
  const { hide } = useVerifyEmailAddressPopup();
  const { mutate: verify, isPending, isSuccess, isError, error } = useMutateVerifyEmail();
  const goBackOrHome = useGoBackOrHome();
  // The popup follows the request, so it also covers a retry started from the error view.
  useLoadingPopup(isPending);

  // A link works once: a second request would report a failure after the success.
  useEffect(() => verify({ oobCode }), [verify, oobCode]);

  // The popup that asks for what is just being done comes a little after the start of the app, and would take a press.
  useEffect(() => hide(), [hide]);

  // The returns below depend on their order: success first, then failures that can be retried,
  // then refused links, and what is left is still waiting.
  if (isSuccess) {
    return (
      <Outcome
        title={t('sign_up.verified.title')}
        picture={<MailIllustration width={300} height={240} isVerified />}
        label={t('sign_up.verified.label')}
        onContinue={goBackOrHome}
      />
    );
  }
  // An error without a response counts as status 0. So a lost connection (0) and a 503 lead to the
  // retry, while a 404 falls through to the expired view.
  const status = (error as ApiError | null)?.response?.status ?? 0;
  // Nobody has looked at the link yet: it may still be good.
  if (isError && (status < 400 || status >= 500)) return <BasicErrorView retry={() => verify({ oobCode })} />;
  // Only statuses from 400 to 499 get here: the exchange has turned this link down, so the same
  // code is not offered for another try. The way on is the log-in, with the navigation history
  // reset.
  if (isError) {
    return (
      <Outcome
        title={t('sign_up.expired.title')}
        picture={
          <Box my="xxl">
            <Ripple color="alertDanger">
              <Clock width={32} height={32} color={colors.alertDanger} aria-hidden />
            </Ripple>
          </Box>
        }
        label={t('sign_up.expired.label')}
        onContinue={() => void navigationService.reset('LoginScreen')}
      />
    );
  }
  // Covers the first render, before the effect has started the request, as well as the wait
  // itself. A retry comes back here too, since a new `mutate` clears the earlier error.
  return (
    <ScreenContainer alignItems="center" justifyContent="center">
      <LoadingCircle />
    </ScreenContainer>
  );
}

type OutcomeProps = { title: string; picture: ReactNode; label: string; onContinue: () => void };

/**
 * The button stands outside the scroll view, so it stays in reach when large text makes the
 * content longer than the screen. `flexGrow: 1` lets short content fill the height and be centred,
 * yet still allows long content to scroll.
 */
function Outcome({ title, picture, label, onContinue }: OutcomeProps) {
  const { t } = useTranslation();
  return (
    <ScreenContainer px="m" pb="m">
      <StyledScrollView
        contentContainerStyle={{
          flexGrow: 1,
          alignItems: 'center',
          justifyContent: 'center',
          gap: 16,
          paddingBottom: 16,
        }}
      >
        {picture}
        <Text variant="h1" textAlign="center" accessibilityRole="header" maxFontSizeMultiplier={1.5}>
          {title}
        </Text>
        <Text variant="label14" color="inkSecondary" textAlign="center">
          {label}
        </Text>
      </StyledScrollView>
      <Button onPress={onContinue} testID="btn-continue">
        {t('sign_up.verified.button.continue')}
      </Button>
    </ScreenContainer>
  );
}
