import { useAuth } from 'packages/auth';
import { CheckmarkRipple } from 'packages/components/loaders/CheckmarkRipple';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { RequestSent } from '../RequestSent';

export default function RequestChangeNumberSuccessScreen() {
  const { t } = useTranslation();
  const { isLoggedIn } = useAuth();
  return (
    <RequestSent
      isStrong
      mark={<CheckmarkRipple />}
      title={t('account.phone_change.submitted.title')}
      text={t('account.phone_change.submitted.desc')}
      cta={t('account.phone_change.submitted.cta')}
      onPress={() => void navigationService.reset(isLoggedIn ? 'MainStack' : 'LoginScreen')}
      testID="change_number_success_screen"
    />
  );
}
