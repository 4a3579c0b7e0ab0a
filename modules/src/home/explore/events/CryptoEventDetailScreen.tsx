/*
 * Shows one market event, found by the id in the route, and links it to trading. The screen
 * component runs the query and picks between a loader and the event, or swaps itself for the
 * not-found page when there is no answer. Once data is there, a second component takes over: it
 * reports the page view, scrolls the text, the reminder and the coins, and keeps a button fixed
 * below them. That button leads to the event's first call-to-action coin, or to the market when
 * there is none.
 */
import { useNavigation } from '@react-navigation/native';
import { useQueryWallets } from 'modules/coins/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useNavigateToFeatureHome } from 'packages/navigation/links';
import { hasNoAnswer, useGroupQuery } from 'packages/network';
import { Box, Button, Text, useNavigationHeader } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_DISCOVER_CALENDAR_DETAILS_CLICK_CTA_PRIMARY,
  K_TRACKING_DOVRA_PAGE_DISCOVER_CALENDAR_DETAILS_VIEW_PAGE,
} from 'packages/tracking/events';
import { useViewEvent } from 'packages/tracking/useViewEvent';
import { useEffect, useState } from 'react';
import type { CryptoEventDetail } from './api';
import { EventLoader } from './EventLoader';
import { EventReminder } from './EventReminder';
import { useQueryCryptoEvent } from './queries';
import { RelatedTokens } from './RelatedTokens';
import { SentimentBadge } from './SentimentBadge';

/** An event of the market's calendar, with a reminder and the way to its coin. */
export default function CryptoEventDetailScreen() {
  const { navigationService, route } = useCommonProps<'CryptoEventDetailScreen'>();
  const query = useQueryCryptoEvent({ id: route.params.eventId });
  const openHome = useNavigateToFeatureHome();
  // A failed refresh leaves the event where it is.
  const isMissing = hasNoAnswer(query);
  // Leaving the screen is a side effect, so it waits for the render to finish. Until the reset
  // takes hold, the loader stays up because there is no data to show.
  useEffect(() => {
    if (isMissing) void navigationService.reset('Default404Screen', { ctaAction: openHome });
  }, [isMissing, navigationService, openHome]);

  return (
    <ScreenContainer safeAreaTop={false}>{query.data ? <Event of={query.data} /> : <EventLoader />}</ScreenContainer>
  );
}

/**
 * Mounted only with data in hand, so its hooks can read the event without checks and the page view
 * is reported with the event's real values.
 */
function Event({ of: { crypto_event: event, reminder } }: { of: CryptoEventDetail }) {
  const navigation = useNavigation();
  const { i18n } = useCommonProps();
  const { isRefresh, refetchAll } = useGroupQuery();
  const language = i18n.language;
  const coin = event.call_to_actions[0];
  const name = event.name[language];
  // Bottom edge of the name within the scrolled content. Infinity until the layout is measured, so
  // that no scroll offset can reach it too early.
  const [nameEnd, setNameEnd] = useState(Number.POSITIVE_INFINITY);
  const [isNameGone, setIsNameGone] = useState(false);
  // The header stays blank while the large name is in view. With a name at y 40 and height 32, the
  // title appears from offset 72 on. The boxes around the name add no space above it, which is why
  // its own y can be compared with the scroll offset.
  useNavigationHeader({ navigation, title: isNameGone ? name : '' });
  useViewEvent(K_TRACKING_DOVRA_PAGE_DISCOVER_CALENDAR_DETAILS_VIEW_PAGE, {
    assetName: coin,
    sentiment: event.sentiment,
  });

  return (
    <>
      <StyledScrollView
        flex={1}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setIsNameGone(nativeEvent.contentOffset.y >= nameEnd)}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
      >
        <Box px="m" pb="xl" gap="xl">
          <Box gap="s">
            <SentimentBadge sentiment={event.sentiment} />
            <Text
              variant="h1"
              accessibilityRole="header"
              onLayout={({ nativeEvent: { layout } }) => setNameEnd(layout.y + layout.height)}
            >
              {name}
            </Text>
            <Text variant="label14" color="inkSecondary">
              {event.description[language]}
            </Text>
          </Box>
          <EventReminder date={event.start_date} id={event.id} reminder={reminder} />
          <RelatedTokens tokens={event.related_tokens} />
        </Box>
      </StyledScrollView>
      <Box px="m" py="s">
        {coin ? <CoinButton code={coin} /> : <MarketButton />}
      </Box>
    </>
  );
}

function CoinButton({ code }: { code: string }) {
  const { navigationService, t } = useCommonProps();
  const { logEvent } = useTracking();
  const { data: wallets } = useQueryWallets(true);
  // Until the wallets arrive, or when none has this symbol, the button shows the bare code.
  // Navigation uses the code too, so a press needn't wait for the wallets.
  const name = wallets?.find(({ currencySymbol }) => currencySymbol === code)?.name ?? code;
  const open = () => {
    logEvent(K_TRACKING_DOVRA_PAGE_DISCOVER_CALENDAR_DETAILS_CLICK_CTA_PRIMARY, { assetName: code });
    void navigationService.navigate('MarketDetailScreen', { currencyGroup: code });
  };
  return <Button onPress={open}>{t('trade.bottom_sheet.header', { token_name: name })}</Button>;
}

function MarketButton() {
  const { navigationService, t } = useCommonProps();
  return (
    <Button onPress={() => void navigationService.navigate('MarketScreen')}>{t('discover.events.schedule.cta')}</Button>
  );
}
