import { EmptyState } from 'modules/shared/states/EmptyState';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';

/** In place of what the wallet doesn't hold, or no longer. */
export function NotOwned() {
  const { t } = useTranslation();
  return (
    <EmptyState
      title={t('web3.nft.not_owned.title')}
      text={t('web3.nft.not_owned.desc')}
      button={t('web3.nft.not_owned.cta')}
      onPress={() =>
        void navigationService.reset('W3WMainScreen', { screen: 'W3WHomeTabScreen', params: { index: 1 } })
      }
    />
  );
}
