import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'packages/i18n';
import { useNavigationHeader } from 'packages/tessel-ui';

/** All pages on the way of a deposit go by one title. */
export function useDepositHeader(): void {
  const { t } = useTranslation();
  useNavigationHeader({ navigation: useNavigation(), title: t('deposit.page.title') });
}
