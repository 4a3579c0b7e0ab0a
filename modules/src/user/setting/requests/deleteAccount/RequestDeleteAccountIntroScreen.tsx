import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useQueryUserBalanceTotal } from 'modules/wallet/public';
import { useKYC } from 'packages/auth/useKYC';
import { BottomSheetService, Box, Button, SnackbarService, useNavigationHeader } from 'packages/tessel-ui';
import { RequestPage } from '../RequestPage';
import { BottomSheetAccountDeletionWarning } from './BottomSheetAccountDeletionWarning';
import { Goodbye } from './illustrations';

/** In rupiah. Whoever has more would lose it with the account. */
const MOST_ASSETS = 50_000;

/** Offers help first, and keeps customers from leaving their money behind. */
export default function RequestDeleteAccountIntroScreen() {
  const { t, navigationService } = useCommonProps();
  const total = useQueryUserBalanceTotal();
  const kyc = useKYC();
  useNavigationHeader({ navigation: useNavigation(), title: '' });

  const isLoading = total.isFetching || kyc.isLoading;
  // Without an identity record nobody knows whether there is a balance to ask for.
  const isUnknown = total.isError || kyc.data === undefined;

  const goOn = () => {
    if (isUnknown) {
      SnackbarService.show({ type: 'danger', description: t('delete.first_page.balance.snackbar') });
      void (kyc.data === undefined ? kyc : total).refetch();
    } else if (total.totalBalance.isGreaterThan(MOST_ASSETS)) {
      void BottomSheetService.show({
        renderContent: ({ close }) => <BottomSheetAccountDeletionWarning close={close} />,
      });
    } else {
      void navigationService.navigate('RequestDeleteAccountMainScreen');
    }
  };

  return (
    <RequestPage
      title={t('account.delete.onboarding.title')}
      text={t('account.delete.onboarding.desc')}
      footer={
        <>
          <Button onPress={() => void navigationService.navigate('ChatSupportScreen')} testID="btn-contact-support">
            {t('delete.first_page.cta.help')}
          </Button>
          <Button
            variant="tertiary"
            textColor="inkDanger"
            loading={isLoading}
            disabled={isLoading}
            onPress={goOn}
            testID="btn-delete-account"
          >
            {t('delete.first_page.cta.delete')}
          </Button>
        </>
      }
    >
      <Box flex={1} alignItems="center" justifyContent="center">
        <Goodbye />
      </Box>
    </RequestPage>
  );
}
