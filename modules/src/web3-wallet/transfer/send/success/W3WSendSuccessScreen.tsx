/*
 * Shows one of two results, told apart by the route params: with an entryScreen it is a send to
 * somebody, without one a top-up from the exchange. Both use OnItsWay, but only the send has a
 * transaction to open, and its way out depends on where it began.
 */
import { useMount } from 'modules/shared/controls/useMount';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import {
  K_TRACKING_DOVRA_PAGE_VIEW_WEB3_TOPUP_SUCCESS_PAGE,
  K_W3W_TRANSACTION_TYPE_SEND_FT,
} from 'modules/web3-wallet/core/public';
import { useTracking } from 'packages/tracking';
import { bn } from 'packages/utils/bn';
import { OnItsWay } from './OnItsWay';

/** Tokens are on their way to somebody, or from the exchange to the customer's own web3 wallet. */
export default function W3WSendSuccessScreen() {
  const { route, t, navigationService } = useCommonProps<'W3WSendSuccessScreen'>();
  const { logEvent } = useTracking();
  const sent = route.params;
  const goHome = () => navigationService.reset('W3WMainScreen');
  const isTopUp = !('entryScreen' in sent && sent.entryScreen);
  // Bound to the mount and not to a render, so that rendering again doesn't count as another page
  // view.
  useMount(() => {
    if (isTopUp) logEvent(K_TRACKING_DOVRA_PAGE_VIEW_WEB3_TOPUP_SUCCESS_PAGE, { ...sent });
  });

  // This check also narrows the type: token and transactionID can be read only below it. With no
  // onDetails, the second button isn't drawn.
  if (!('entryScreen' in sent)) {
    const { amount, symbol: currency } = sent;
    return (
      <OnItsWay
        title={t('web3.topup.in_progress.title', { amount, currency })}
        text={t('web3.topup.in_progress.desc')}
        onDone={goHome}
      />
    );
  }
  const { amount, token, transactionID, entryScreen } = sent;
  // For a send that began on the token's own page: Done leads back there instead of to the main
  // screen.
  const openToken = () =>
    navigationService.resetWithWeb3Home('W3WTokenDetailScreen', {
      blockchainId: token.blockchain.id,
      tokenId: token.id,
      token,
    });
  return (
    <OnItsWay
      title={t('web3.send.in_progress.title', { currency: token.symbol, send_amount: bn(amount).toFormat() })}
      text={t('web3.send.in_progress.desc')}
      onDone={entryScreen === 'W3WTokenDetailScreen' ? openToken : goHome}
      onDetails={() =>
        navigationService.resetWithWeb3Home('W3WTransactionDetailScreen', {
          transactionID,
          transactionType: K_W3W_TRANSACTION_TYPE_SEND_FT,
        })
      }
    />
  );
}
