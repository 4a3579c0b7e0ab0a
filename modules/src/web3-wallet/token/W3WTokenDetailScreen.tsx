/*
 * Puts the page of one token together: chart, market figures, balance, history and, if an
 * experiment turns it on, an overview, with the trade buttons below the scrolling part. One query
 * brings both the token and its overview, and `Section` hands them to the parts. Until then a
 * placeholder stands in with the token that the route may have brought along. The header actions,
 * the trade buttons and the visit event take the token from the query, not from the route.
 */
import { useNavigation } from '@react-navigation/native';
import { Widget } from 'modules/announcements/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useQueryTokenOverview, useTrackScrollW3W, type W3WToken } from 'modules/web3-wallet/core/public';
import { FreshInView } from 'modules/web3-wallet/parts/public';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { useQueryExperiment } from 'packages/experiments';
import { useTranslation } from 'packages/i18n';
import { hasNoAnswer, RetailQueryKeys, useGroupQuery } from 'packages/network';
import { Box, Button, Text, useNavigationHeader } from 'packages/tessel-ui';
import { useEffect, useMemo, useRef } from 'react';
import { TokenDetailChart } from './chart/TokenDetailChart';
import { TokenActions } from './head/TokenActions';
import { TokenDetailOverview } from './overview/TokenDetailOverview';
import { FootBar, SwapButtons } from './SwapButtons';
import { TokenDetailBalance } from './TokenDetailBalance';
import { TokenDetailHistoryList } from './TokenDetailHistoryList';
import { TokenDetailMarketData } from './TokenDetailMarketData';
import { TokenDetailPlaceholder } from './TokenDetailPlaceholder';
import {
  K_TRACKING_DOVRA_WEB3_TOKEN_DETAIL_SCROLL,
  useTrackTokenDetailActivities,
} from './useTrackTokenDetailActivities';

/**
 * The query keys of the overview, the history and the prices, handed to `FreshInView`. Kept
 * outside the component, so the array is the same one on each render.
 */
const fresh = [
  RetailQueryKeys.WEB3WALLET_SCREENER_TOKEN_OVERVIEW_QUERY_KEY,
  RetailQueryKeys.WEB3WALLET_TRANSACTION_HISTORY_QUERY_KEY,
  RetailQueryKeys.WEB3WALLET_TOKEN_PRICING,
];

/** All about one token: what it costs, what the wallet has of it, and what is known of it. */
export default function W3WTokenDetailScreen() {
  const { blockchainId, tokenId, token: known, funnelSource } = useCommonProps<'W3WTokenDetailScreen'>().route.params;
  const { t } = useTranslation();
  const { isRefresh, refetchAll } = useGroupQuery();
  const page = useQueryTokenOverview({ blockchainId, tokenId });
  // Without an answer from the experiment, or with a value other than `on`, the overview stays
  // hidden.
  const isOverviewEnabled = useQueryExperiment('web3-token-detail-overview-enabled').data?.value === 'on';
  const onScrollEndDrag = useTrackScrollW3W(K_TRACKING_DOVRA_WEB3_TOKEN_DETAIL_SCROLL);
  // Undefined until the query has data. `known` from the route goes to the placeholder alone,
  // which also accepts the screener's kind of token.
  const token = page.data?.token;
  useVisit(token);

  // The memo keeps the header element the same until the token changes, so `useNavigationHeader`
  // is not given a new one on each render.
  const actions = useMemo(() => <TokenActions token={token} />, [token]);
  useNavigationHeader({ navigation: useNavigation(), headerRight: actions });

  // The foot has three states: the trade buttons once there is a token, a disabled button in their
  // place while there is none yet, and nothing when `hasNoAnswer` holds for the query. The
  // disclaimer stands outside `Section`, so it does not depend on how the query ends.
  return (
    <ScreenContainer safeAreaTop={false}>
      <FreshInView keys={fresh} />
      <StyledScrollView
        contentContainerStyle={{ flexGrow: 1, paddingBottom: 24 }}
        showsVerticalScrollIndicator={false}
        onScrollEndDrag={onScrollEndDrag}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
      >
        <Section of={page} loading={<TokenDetailPlaceholder tokenId={tokenId} token={known} />} isWide>
          {({ token, overview }) => (
            <>
              <TokenDetailChart token={token} />
              <TokenDetailMarketData overview={overview} />
              <TokenDetailBalance token={token} />
              <TokenDetailHistoryList token={token} />
              {isOverviewEnabled && <TokenDetailOverview overview={overview} token={token} />}
            </>
          )}
        </Section>
        <Box px="m" mt="l">
          <Disclaimer />
        </Box>
      </StyledScrollView>
      {token && <SwapButtons token={token} funnelSource={funnelSource} />}
      {!token && !hasNoAnswer(page) && (
        <FootBar>
          <Button containerProps={{ flex: 1 }} disabled>
            {t('web3.market_screener.token_detail.cta')}
          </Button>
        </FootBar>
      )}
    </ScreenContainer>
  );
}

/** Tells the analytics, once for each time that the page opens. */
function useVisit(token: W3WToken | undefined) {
  const { trackVisitPage } = useTrackTokenDetailActivities();
  // A ref and not state, since the mark has to outlast renders without causing one. It lives as
  // long as the mounted screen, so opening the page anew counts again.
  const isTold = useRef(false);
  useEffect(() => {
    // The effect runs again whenever the token object changes, for example after a refresh. The
    // first run with a token sets the mark, and later ones stop here, so one visit is not counted
    // twice.
    if (!token || isTold.current) return;
    isTold.current = true;
    trackVisitPage(token);
  }, [token, trackVisitPage]);
}

const Disclaimer = () => (
  <Widget
    widgetName="web3_token_detail_disclaimer"
    language={useTranslation().i18n.language}
    LoadingComponent={UsualDisclaimer}
  />
);

/**
 * Given to the widget as its loading component, so it takes no props and fetches its text from the
 * translations itself.
 */
function UsualDisclaimer() {
  const { t } = useTranslation();
  return (
    <Text variant="label12" color="inkTertiary">
      {t('web3.market_screener.token_detail.disclaimer')}
    </Text>
  );
}
