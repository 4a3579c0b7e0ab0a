/*
 * Offers a chat with support before the account is given up, and checks the balance before letting
 * the customer go on. A press on the delete button asks for the total and then takes one of three
 * ways: without a total nothing happens, above the limit the warning sheet opens, and otherwise
 * the request itself starts.
 */
import { useNavigation } from '@react-navigation/native';
import { useAskUserBalanceTotal } from 'modules/coins/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { BottomSheetService, Box, Button, useNavigationHeader } from 'packages/tessel-ui';
import { RequestPage } from '../RequestPage';
import { BottomSheetAccountDeletionWarning } from './BottomSheetAccountDeletionWarning';
import { Goodbye } from './illustrations';
import { onceRequested } from './onceRequested';

/** In rupiah. Whoever has more would lose it with the account. */
const MOST_ASSETS = 50_000;

/** Offers help first, and keeps customers from leaving their money behind. */
export default onceRequested(function RequestDeleteAccountIntroScreen() {
  const { t, navigationService } = useCommonProps();
  const askTotal = useAskUserBalanceTotal();
  useNavigationHeader({ navigation: useNavigation(), title: '' });

  const goOn = async () => {
    // Asked for at the press and not at render, so the decision does not rest on a total from when
    // the screen opened.
    const total = await askTotal();
    // No total is not the same as an empty account, so an unknown balance must not open the way. A
    // total of zero is an object here, thus truthy, and passes.
    if (!total) return;
    // The limit itself still passes: 50,000 goes on, 50,001 gets the sheet.
    if (total.isGreaterThan(MOST_ASSETS)) {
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
          <Button variant="tertiary" textColor="inkDanger" onPress={() => void goOn()} testID="btn-delete-account">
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
});
