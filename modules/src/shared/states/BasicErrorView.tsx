/*
 * Fills a `PageMessage` with an error text and two ways out: trying again, which is left to the
 * caller, and a reset of the navigation to the main stack.
 */
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Button } from 'packages/tessel-ui';
import { PageMessage } from './PageMessage';

/**
 * Texts left out fall back to general translated ones.
 */
type Props = {
  title?: string;
  description?: string;
  /**
   * Its result is discarded, so the caller has to show progress and handle failure itself.
   */
  retry?: () => unknown;
  /** The label of the retry button. */
  cta?: string;
};

/** In place of a page whose data could not be loaded. */
export function BasicErrorView({ title, description, retry, cta }: Props) {
  const { t } = useTranslation();
  return (
    <PageMessage title={title ?? t('error.title')} description={description ?? t('error.description')}>
      <Button onPress={() => void retry?.()} testID="btn-retry">
        {cta ?? t('error.button.try_again')}
      </Button>
      <Button
        variant="text-button"
        onPress={() => void navigationService.reset('MainStack')}
        my="xs"
        testID="btn-back-to-home"
      >
        {t('error.button.back_to_home')}
      </Button>
    </PageMessage>
  );
}
