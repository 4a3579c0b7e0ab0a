import { K_STORAGE_KYC_IDENTITY_FORM_LAST_PAGE } from 'packages/auth/user';
import { useTranslation } from 'packages/i18n';
import { Close } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { defaultKVStore } from 'packages/storage';
import { BottomSheetService, IconButton } from 'packages/tessel-ui';
import { Keyboard } from 'react-native';
import { BottomSheetKYCExitBlocker } from './BottomSheetKYCExitBlocker';

const askBeforeLeaving = () => {
  Keyboard.dismiss();
  void BottomSheetService.show({
    renderContent: ({ close }) => (
      <BottomSheetKYCExitBlocker
        continueAction={close}
        exitAction={() => {
          // Whoever comes back reads their data from the first page on.
          defaultKVStore.delete(K_STORAGE_KYC_IDENTITY_FORM_LAST_PAGE);
          void navigationService.resetToFeatureStack();
          close();
        }}
      />
    ),
  });
};

function LeaveButton() {
  const { t } = useTranslation();
  return (
    <IconButton accessibilityLabel={t('snackbar.button.close')} onPress={askBeforeLeaving}>
      <Close />
    </IconButton>
  );
}
// One element for all renders: a new one would set the header anew each time.
export const leaveVerificationButton = <LeaveButton />;
