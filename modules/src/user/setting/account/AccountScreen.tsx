/*
 * Stacks the account page in one scrolling column: the band, the verification card, the form and
 * the way to deleting the account. The three parts get no props and read their data from hooks of
 * their own. A pull to refresh therefore works through what they share, the queries and the
 * signed-in user, and not by handing anything down.
 */
import { useNavigation } from '@react-navigation/native';
import { useAuthActions } from 'packages/auth';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useGroupQuery } from 'packages/network';
import { Box, Button, useNavigationHeader, useTheme } from 'packages/tessel-ui';
import { AccountGradient } from './AccountGradient';
import { VerificationInfoCard } from './VerificationInfoCard';
import { VerificationInfoForm } from './VerificationInfoForm';

/** The customer's own data, and how far their identity is verified. */
export default function AccountScreen() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { isRefresh, refetchAll } = useGroupQuery();
  const { refetch } = useAuthActions();
  useNavigationHeader({ navigation: useNavigation(), title: t('account.section.title.account') });

  // Starts both refreshes without waiting for either. The spinner follows `isRefresh` of the group
  // query alone, so it may stop while the signed-in user is still being fetched.
  const refresh = () => {
    refetchAll();
    // The empty handler keeps a failed refetch from ending as an unhandled rejection.
    refetch().catch(() => {});
  };
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      <StyledScrollView
        contentContainerStyle={{ paddingBottom: 50 }}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refresh} tintColor={colors.productPrimary} />}
      >
        <AccountGradient />
        <VerificationInfoCard />
        <VerificationInfoForm />
        <Box px="m" mt="xxl">
          <Button
            variant="text-button"
            textColor="alertDanger"
            onPress={() => void navigationService.navigate('RequestDeleteAccountIntroScreen')}
            testID="btn-delete-account"
          >
            {t('account.delete.cta')}
          </Button>
        </Box>
      </StyledScrollView>
    </ScreenContainer>
  );
}
