/*
 * Shows a title for an empty list and, if wanted, a button that leads through the KYC guard to the
 * page for receiving.
 */
import { useKYCGuardCallback } from 'modules/identity/public';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';

/**
 * Keys for `t`, not the texts themselves.
 */
const texts = {
  nft: { title: 'web3.nft.empty.title', button: 'web3.nft.empty.cta' },
  history: { title: 'web3.history.empty.title', button: 'web3.history.empty.cta' },
};

type Props = { isNFT?: boolean; showReceiveButton?: boolean };

/** In place of NFTs or transactions, when the exchange has said that there are none. */
export function HistoryListEmptyComponent({ isNFT = false, showReceiveButton = true }: Props) {
  const { t } = useTranslation();
  const { validateKYC } = useKYCGuardCallback();
  const { title, button } = texts[isNFT ? 'nft' : 'history'];
  // The guard gets the navigation as a callback, so `validateKYC` decides whether it runs.
  const receive = () => validateKYC({ callback: () => void navigationService.navigate('W3WReceiveScreen') });
  // Leaving out the button means leaving out its text; `onPress` is passed either way.
  return <EmptyState title={t(title)} button={showReceiveButton ? t(button) : undefined} onPress={receive} />;
}
