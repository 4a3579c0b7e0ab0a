/*
 * Shows three cards about futures that turn by themselves, and below them asks whether the
 * customer wants to be notified. An experiment flag picks one of two stories, which sets the cards
 * and the names of the logged events. The answer is held by useWaitlistAnswer under the customer's
 * id; once there is one, a message replaces the buttons. The card row, the dots and the timer
 * share one page index and one pager from useTurningPages.
 */
import { useIsFocused } from '@react-navigation/native';
import { PageIndicatorDots } from 'modules/shared/controls/PageIndicatorDots';
import { useAuth } from 'packages/auth';
import { ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import { CardRow, type CardRowHandle } from 'packages/tessel-ui/cardRow/CardRow';
import { useTracking } from 'packages/tracking';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FuturesPicture, type Picture } from './pictures';
import { useIsShowFuturesExperiment } from './useIsShowFuturesExperiment';
import { K_FUTURES_WAITLIST_FEEDBACK_LABEL, K_FUTURES_WAITLIST_NOTIFIED_LABEL, useWaitlistAnswer } from './waitlist';

/**
 * `picture` names the image and is the card's key in the row, so it must differ within a story.
 * `label` is the last part of the translation keys for title and description. They are apart
 * because cards may share words: "b2" shows the text of "a2".
 */
type Card = { picture: Picture; label: string };

// Two stories about the same: a simple one, and one for who trades a lot.
const stories = {
  A: {
    cards: [
      { picture: 'a1', label: 'a1' },
      { picture: 'a2', label: 'a2' },
      { picture: 'a3', label: 'a3' },
    ] as Card[],
    view: 'Futures Bottom sheet A - View Simplified Futures',
    notified: 'Futures Bottom Sheet A - Click Join Waitlist',
    feedback: 'Futures Bottom Sheet A - Click Not Interested',
  },
  B: {
    cards: [
      { picture: 'b1', label: 'b1' },
      { picture: 'b2', label: 'a2' },
      { picture: 'b3', label: 'b3' },
    ] as Card[],
    view: 'Futures Bottom sheet B - View Advance Futures',
    notified: 'Futures Bottom Sheet B - Click Join Waitlist',
    feedback: 'Futures Bottom Sheet B - Click Not Interested',
  },
};

/**
 * How long a page stays, in milliseconds, counted anew after each change of page.
 */
const TURN_MS = 5000;
/** What the tab bar and the words below a picture need. */
const K_TAB_MENU_HEIGHT = 95;
/**
 * A fixed allowance for tag, title and description, not a measured height. Longer words need a
 * larger value, or the card grows past the room reckoned for it.
 */
const WORDS_HEIGHT = 250;

/** Tells of futures before they open here, and asks who wants to hear of it. */
export default function FuturesExperimentScreen() {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const { user } = useAuth();
  const { isShowSimplifiedFuturesTab } = useIsShowFuturesExperiment();
  // A flag that is false or not set gives story B.
  const story = stories[isShowSimplifiedFuturesTab ? 'A' : 'B'];
  const { answer, give } = useWaitlistAnswer(user?.user_id);
  const width = useColumnWidth();
  const { pager, page, setPage } = useTurningPages(story.cards.length);

  // Holds the event name of the first render. Should the flag change later, the view isn't logged
  // a second time under the other story; the buttons do use the story shown at the press.
  const [firstView] = useState(story.view);
  useEffect(() => logEvent(firstView), [logEvent, firstView]);
  // `chosen` is both the stored answer and the key of the event name in the story. The values of
  // the two constants therefore have to match the keys `notified` and `feedback`.
  const choose = (chosen: typeof K_FUTURES_WAITLIST_FEEDBACK_LABEL | typeof K_FUTURES_WAITLIST_NOTIFIED_LABEL) => {
    give(chosen);
    logEvent(story[chosen]);
  };
  // The dots don't set the page themselves. They scroll the pager, as the timer does, and `page`
  // follows when the row reports its new index, so a swipe, a dot and the timer end in the same
  // update. Cards are as wide as the column, without gap or inset, so one card fills one page.
  return (
    <ScreenContainer safeAreaBottom={false}>
      <Box flex={1}>
        <CardRow
          ref={pager}
          data={story.cards}
          keyExtractor={({ picture }) => picture}
          renderItem={(card, index) => <FuturesVariantCard {...card} isActive={index === page} />}
          cardWidth={width}
          gap={0}
          inset={0}
          onIndexChange={setPage}
        />
      </Box>
      <Box alignItems="center" py="s">
        <PageIndicatorDots
          totalPage={story.cards.length}
          activePage={page}
          onClickPage={(index) => pager.current?.scrollTo(index)}
        />
      </Box>
      <Box px="m" pb="m">
        {answer ? (
          <Box borderWidth={1} borderColor="outline" borderRadius="s" p="s">
            <Text variant="label14" textAlign="center">
              {t(
                answer === K_FUTURES_WAITLIST_NOTIFIED_LABEL
                  ? 'retail.futures.coming_soon.label.notified'
                  : 'retail.futures.coming_soon.label.feedback',
              )}
            </Text>
          </Box>
        ) : (
          <Box flexDirection="row" gap="xs">
            <Button
              variant="tertiary"
              containerProps={{ flex: 1 }}
              onPress={() => choose(K_FUTURES_WAITLIST_FEEDBACK_LABEL)}
            >
              {t('retail.futures.coming_soon.cta.uninterested')}
            </Button>
            <Button containerProps={{ flex: 1 }} onPress={() => choose(K_FUTURES_WAITLIST_NOTIFIED_LABEL)}>
              {t('retail.futures.coming_soon.cta.waitlist')}
            </Button>
          </Box>
        )}
      </Box>
    </ScreenContainer>
  );
}

/** Turns by itself as long as somebody looks on; whoever turns a page has the whole time for the next one. */
function useTurningPages(count: number) {
  // Null until the row is mounted, hence the optional calls on it.
  const pager = useRef<CardRowHandle>(null);
  const [page, setPage] = useState(0);
  const isCalm = useReducedMotion();
  // Who asked the system for less motion gets no turning at all, but can still swipe or use the
  // dots. useIsFocused stands first so that it runs on each render.
  const isTurning = useIsFocused() && !isCalm;
  useEffect(() => {
    if (!isTurning) return undefined;
    // Goes round: with three cards, page 0 leads to 1, and page 2 leads to (2 + 1) % 3 = 0. A
    // single timeout is enough, because the new page runs the effect again and starts the next
    // one. An interval kept across pages would cut short the time of a page turned by hand.
    const timer = setTimeout(() => pager.current?.scrollTo((page + 1) % count), TURN_MS);
    // Runs before each restart, on losing focus and on unmounting, so no old timer can turn a page
    // later.
    return () => clearTimeout(timer);
  }, [isTurning, page, count]);
  return { pager, page, setPage };
}

/**
 * Cards other than the current one are hidden from screen readers, though the row may hold them
 * beside it.
 */
function FuturesVariantCard({ picture, label, isActive }: Card & { isActive: boolean }) {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  // What is left of the window for the picture. A height of 800 with insets of 47 and 34 leaves
  // 374: the area takes all of it, and the picture stops at 240. A height of 430 without insets
  // leaves 85, so both are held at 96, and the card is then taller than the room reckoned here.
  // The lower bound also keeps a negative result on a very low window from becoming a size.
  const room = height - top - bottom - K_TAB_MENU_HEIGHT - WORDS_HEIGHT;
  return (
    <Box aria-hidden={!isActive}>
      <Box height={Math.max(96, room)} alignItems="center" justifyContent="center" bg="subduedProduct">
        <FuturesPicture name={picture} size={Math.min(240, Math.max(96, room))} />
      </Box>
      <Box alignItems="center" px="xl" pt="l" gap="xs">
        <Box bg="canvasSecondary" borderRadius="xxs" px="xs" py="xxxs">
          <Text variant="label12" color="inkSecondary">
            {t('general.tag.coming_soon')}
          </Text>
        </Box>
        <Text variant="h3" textAlign="center" accessibilityRole="header">
          {t(`retail.futures.title.${label}`)}
        </Text>
        <Text variant="label14" color="inkSecondary" textAlign="center">
          {t(`retail.futures.desc.${label}`)}
        </Text>
      </Box>
    </Box>
  );
}
