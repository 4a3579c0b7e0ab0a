import { useTranslation } from 'packages/i18n';

/** A page of the academy on our web site, in the customer's language. */
export function useAcademyAddress(path: string): string {
  const { i18n } = useTranslation();
  return `${process.env.EXPO_PUBLIC_WEB_BASE_URL}/${i18n.language === 'en' ? 'en/' : ''}academy/${path}`;
}
