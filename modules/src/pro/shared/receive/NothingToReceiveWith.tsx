import { useKYCGuardCallback } from 'modules/identity/public';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { useAuth } from 'packages/auth/useAuth';
import { useTranslation } from 'packages/i18n';

/** For guests, and for customers whom the exchange does not know yet: a press shows what they have to do first. `text` says what for. */
export function NothingToReceiveWith({ text }: { text?: string }) {
  const { t } = useTranslation();
  const { isLoggedIn } = useAuth();
  const { validateKYC } = useKYCGuardCallback();
  return (
    <EmptyState
      title={t(isLoggedIn ? 'receive.verify.title' : 'receive.log_in.title')}
      text={text ?? t('receive.verify.desc')}
      button={t('receive.verify.cta')}
      onPress={() => validateKYC()}
    />
  );
}
