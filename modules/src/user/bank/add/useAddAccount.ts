import { PopupService } from 'packages/components';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { useTranslation } from 'packages/i18n';
import { navigationService, type RouteName } from 'packages/navigation';
import type { NewUserBank } from '../api';
import { useMutateCreateUserBank } from '../queries';
import type { WayBack } from '../routes';

/** Saves an account, and leads back to the open list that the customer came from. */
export function useAddAccount({ goBackScreenKey = 'UserBankScreen', goBackScreenParams }: WayBack) {
  const { t } = useTranslation();
  const { mutateAsync: create } = useMutateCreateUserBank();
  return (account: NewUserBank) =>
    coverWhile(() => create(account)).then(
      () =>
        void PopupService.show({
          title: t('bank_account.popup_success.title'),
          description: t('bank_account.popup_success.desc'),
          confirmText: t('bank_account.popup_success.button.confirm'),
          showCancel: false,
          onClose: () => void navigationService.navigate(goBackScreenKey as RouteName, goBackScreenParams as never),
        }),
      // The request says itself why it failed, and what was typed stays.
      () => {},
    );
}
