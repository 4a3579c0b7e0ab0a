/*
 * Puts two buttons beside a token: one shares a link to its page, the other keeps it on the
 * screener watchlist. Sharing waits for the link, offers it through shareText and falls back on
 * the clipboard. The star hands the list to useStars, which calls back here for the login, the
 * limit and the saving. Both accept a token that isn't known yet.
 */
import { useStars, WatchlistStar } from 'modules/shared/savedList/watchlist';
import {
  K_SCREENER_WATCHLIST_MAX,
  useMutateScreenerUpdateWatchlist,
  useQueryScreenerWatchlist,
  useTrackScreenerAddWatchlist,
  type W3WToken,
} from 'modules/web3-wallet/core/public';
import { LoadingBubble } from 'packages/components/loaders/LoadingBubble';
import { useTranslation } from 'packages/i18n';
import { Share } from 'packages/icons/Share';
import { navigationService } from 'packages/navigation';
import { shareText } from 'packages/platform/share/text';
import { Box, IconButton, SnackbarService } from 'packages/tessel-ui';
import { useClipboard } from 'packages/utils';
import { useState } from 'react';
import { useTrackTokenDetailActivities } from '../useTrackTokenDetailActivities';
import { shareLinkOf } from './shareLink';

/** Undefined until the exchange has told of it. */
type Props = { token?: W3WToken };

/** Passes a token on, and follows it. */
export const TokenActions = ({ token }: Props) => (
  <Box flexDirection="row" gap="xxs">
    <ShareTokenDetailLinkButton token={token} />
    <Star token={token} />
  </Box>
);

function ShareTokenDetailLinkButton({ token }: Props) {
  const { t } = useTranslation();
  const { save } = useClipboard();
  const { trackClickShareButton } = useTrackTokenDetailActivities();
  const [isBusy, setIsBusy] = useState(false);
  const share = async () => {
    // The button stays enabled while a link is being made, so this check is what stops a second
    // press from making another.
    if (!token || isBusy) return;
    setIsBusy(true);
    // When the link builder fails, shareLinkOf answers with the page's own address, so the busy
    // state ends in that case too.
    const link = await shareLinkOf(token);
    setIsBusy(false);
    trackClickShareButton();
    // Without a truthy answer from shareText the link goes to the clipboard instead.
    if (!(await shareText(link))) await save(link);
  };
  return (
    <IconButton
      onPress={() => void share()}
      disabled={!token}
      accessibilityLabel={t('web3.market_screener.token_detail.share.label')}
      aria-busy={isBusy}
      testID="btn-token-share"
    >
      {isBusy ? (
        <Box width={24} height={24} alignItems="center" justifyContent="center" overflow="hidden">
          <LoadingBubble size={35} />
        </Box>
      ) : (
        <Share />
      )}
    </IconButton>
  );
}

const askToLogIn = () => void navigationService.navigate('LoginScreen');
/**
 * Says nothing at the time of the press, because save shows its message in onSuccess.
 */
const tellLater = () => {};

function Star({ token }: Props) {
  const { t } = useTranslation();
  const { list } = useQueryScreenerWatchlist();
  const { mutate, isPending } = useMutateScreenerUpdateWatchlist();
  const trackAdded = useTrackScreenerAddWatchlist();
  const tell = (key: string) =>
    SnackbarService.show({ description: t(key, { ticker: token?.symbol }), actionText: t('general.cta.ok') });
  const { watched, isWaiting, press } = useStars(list, {
    askToLogIn,
    // A list of exactly K_SCREENER_WATCHLIST_MAX still fits; one more is refused with a message.
    canBe(ids) {
      const fits = ids.length <= K_SCREENER_WATCHLIST_MAX;
      if (!fits) tell('web3.market_screener.watchlist.snackbar');
      return fits;
    },
    save(ids) {
      // The ids are the list as it will be after the press, so finding this token among them means
      // that it was added. Tracking and the message both go by this.
      const isAdded = ids.includes(token!.id);
      if (isAdded) trackAdded([token!.id], 'TokenDetail');
      mutate(ids, {
        onSuccess: () => tell(`web3.market_screener.${isAdded ? 'add' : 'remove'}_watchlist.snackbar`),
      });
    },
    // Once the exchange has it.
    tell: tellLater,
  });
  return (
    <WatchlistStar
      code={token?.symbol ?? ''}
      isWatched={token !== undefined && watched.has(token.id)}
      isWaiting={isWaiting || !token}
      onPress={() => !isPending && void press(token!.id)}
      testID="btn-token-watchlist"
    />
  );
}
