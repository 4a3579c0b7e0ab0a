/*
 * Provides the top of the profile page, for visitors and for customers. A customer with a verified
 * email whose identity isn't approved sees the next step of the verification, with a button where
 * there is something to do; otherwise the row that leads to the account is shown.
 */
import { GuardState, ProfileRow } from 'modules/user/setting/public';
import { useAuth, useKYC } from 'packages/auth';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text } from 'packages/tessel-ui';

/** These words are the same in both languages. */
export const LogoutStateHeader = () => (
  <GuardState title="Sign up to unlock all features!" signUp="Sign Up" logIn="Sign In" />
);

/** The customer by name, or what is left to do until they can trade. */
export function UserInfoHeader() {
  const { user } = useAuth();
  const { data, status } = useKYC();
  // Until the identity data is there, the profile row is shown, so that approved customers don't
  // see the verification text flash by.
  const isKnown = data !== undefined;
  return user?.email_verified && isKnown && status !== 'approved' ? (
    <UserKYCStatusHeader />
  ) : (
    <ProfileRow route="ProMyAccountScreen" testID="btn-profile" />
  );
}

type Step = { title: string; text: string; cta?: string };
const notVerified: Step = { title: 'pro.home.onboard.title.id', text: 'pro.home.onboard.desc.id' };
/**
 * Just the entries with a `cta` get a button. `pending` has none, as the customer can do nothing
 * but wait.
 */
const steps: Record<string, Step | undefined> = {
  pending: { title: 'home.onboard_4.title', text: 'home.onboard_4.desc' },
  rejected: { title: 'home.onboard_5.title', text: 'home.onboard_5.desc', cta: 'kyc.verification.cta.fail.retry' },
  '': { ...notVerified, cta: 'pro.home.onboard.cta.verif_now' },
};

function UserKYCStatusHeader() {
  const { t } = useTranslation();
  const { status } = useKYC();
  // A status without an entry falls back to `notVerified`, which has no button. `approved` doesn't
  // get here, because `UserInfoHeader` shows the row for it.
  const { title, text, cta } = steps[status] ?? notVerified;
  return (
    <Box px="m" pt="m" pb="xl">
      <Text variant="h2" accessibilityRole="header">
        {t(title)}
      </Text>
      <Text variant="label14" color="inkSecondary" mt="xs">
        {t(text)}
      </Text>
      {cta && (
        <Button mt="m" onPress={() => void navigationService.navigate('KYCIntroScreen')} testID="btn-verify">
          {t(cta)}
        </Button>
      )}
    </Box>
  );
}
