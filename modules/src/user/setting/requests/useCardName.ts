import { useKYC } from 'packages/auth/useKYC';
import { useTranslation } from 'packages/i18n';

/** The identity card that the exchange knows the customer by; its records write "ktp" and "KTP" alike. */
export function useCardName(): string | undefined {
  const { t } = useTranslation();
  const type = useKYC().data?.id_type?.toUpperCase();
  return type === 'PASSPORT' ? t('delete.selfie.passport.label') : type;
}
