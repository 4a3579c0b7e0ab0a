/*
 * Fills the message page with the texts and the action that the route's params bring, each falling
 * back by itself to the not-found texts or to `goBackOrHome`.
 */
import { useRoute } from '@react-navigation/native';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { useTranslation } from 'packages/i18n';
import type { RouteParams } from 'packages/navigation/routes';
import { Message } from './Message';

/** For an address that leads nowhere, and for content that could not be loaded. */
export default function Default404Screen() {
  const { t } = useTranslation();
  const goBackOrHome = useGoBackOrHome();
  // Without params, the empty object lets all four values fall back.
  const { title, desc, ctaText, ctaAction } = (useRoute().params ?? {}) as NonNullable<RouteParams['Default404Screen']>;
  return (
    <Message
      title={title ?? t('404.page_not_found.title')}
      desc={desc ?? t('404.page_not_found.desc')}
      ctaText={ctaText ?? t('404.page_not_found.cta')}
      onPress={typeof ctaAction === 'function' ? ctaAction : goBackOrHome}
    />
  );
}
