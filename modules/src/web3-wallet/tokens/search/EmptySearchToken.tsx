import { EmptyState } from 'modules/shared/states/EmptyState';
import { useTranslation } from 'packages/i18n';

type Props = {
  hasChosenNetwork?: boolean;
  isManageToken?: boolean;
  /** Leads to the form for a token that the wallet doesn't know. */
  onPress: () => void;
};

/** In place of tokens that a search didn't find. */
export function EmptySearchToken({ hasChosenNetwork = false, isManageToken = false, onPress }: Props) {
  const { t } = useTranslation();
  const elsewhere = hasChosenNetwork
    ? 'wallet.\u200bweb3\u200b.\u200btoken_search_filtered.error.desc'
    : 'wallet.\u200bweb3\u200b.\u200btoken_search.error.desc';
  return (
    <EmptyState
      title={t('wallet.\u200bweb3\u200b.\u200btoken_search.error.title')}
      text={t(isManageToken ? 'wallet.web3.token_search.manage_token.error.desc' : elsewhere)}
      button={isManageToken ? undefined : t('web3.add_token.cta')}
      onPress={onPress}
    />
  );
}
