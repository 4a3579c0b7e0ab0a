/*
 * Tells that a plan was created, and its one button leads on to the DCA home screen. Where the
 * notification check says denied or blocked, a reminder sheet follows, whose main button leads to
 * the app's settings.
 */
import { useCheckNotification } from 'modules/shared/screen/useCheckNotification';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ResultScreen } from 'packages/components/screen/ResultScreen';
import { openAppSettings } from 'packages/platform/settings';
import { BottomSheetService, Button } from 'packages/tessel-ui';
import { DCAReminderBottomSheet } from './DCAReminderBottomSheet';

const offerNotifications = () =>
  void BottomSheetService.show({
    renderContent: ({ close }) => (
      <DCAReminderBottomSheet
        onClose={close}
        onPress={() => {
          // Closed first, so that the sheet isn't still open when the customer comes back from the
          // settings.
          close();
          void openAppSettings();
        }}
      />
    ),
  });

/** The plan is there, and will buy by itself. */
export default function DCASuccessScreen() {
  const { navigationService, route, t } = useCommonProps<'DCASuccessScreen'>();
  const { isMultiToken, asset } = route.params;
  const { status } = useCheckNotification();
  const goOn = async () => {
    await navigationService.resetWithHomeScreen('DCAHomeScreen');
    // Comes after the awaited reset, so that the sheet lies over the home screen. Any other status
    // shows none.
    if (status === 'denied' || status === 'blocked') offerNotifications();
  };
  return (
    <ResultScreen
      title={
        isMultiToken
          ? t('dca.confirmation.multiple.success.title')
          : t('dca.confirmation.success.title', { currency: asset })
      }
    >
      <Button buttonColor="staticLight" textColor="staticDark" onPress={() => void goOn()} testID="btn-ok">
        {t('dca.confirmation.success.cta')}
      </Button>
    </ResultScreen>
  );
}
