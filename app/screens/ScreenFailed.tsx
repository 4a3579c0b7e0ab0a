/*
 * Puts translated texts and a picture on the message page and passes the press to `onRetry`, the
 * one prop that `FailureBoundary` gives to its `Failed` component.
 */
import { MaintenanceIcon } from 'modules/shared/maintenance/MaintenanceIcon';
import { useTranslation } from 'packages/i18n';
import { Message } from './Message';

/** In place of a screen that could not be drawn. */
export function ScreenFailed({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <Message
      picture={<MaintenanceIcon aria-hidden />}
      title={t('screen_failed.title')}
      desc={t('screen_failed.desc')}
      ctaText={t('screen_failed.cta')}
      onPress={onRetry}
      testID="btn-retry"
    />
  );
}
