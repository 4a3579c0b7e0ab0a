/*
 * Shows the onboarding pages in a horizontal pager that turns by itself, with ways to skip, sign
 * up or log in. A timer only scrolls the pager; the scroll events set `activePage`, and that
 * starts the timer for the next page, so a swipe by hand and the automatic turn take the same
 * path. `activePage` also decides which picture moves and is handed to the dots. When the screen
 * unmounts, it stores that the onboarding was seen.
 */
import { useIsFocused } from '@react-navigation/native';
import { ButtonWithNudge } from 'modules/announcements/widget/ButtonWithNudge';
import { Nudge } from 'modules/announcements/widget/useQueryWidget';
import { PageIndicatorDots } from 'modules/shared/controls/PageIndicatorDots';
import { ScreenContainer } from 'packages/components';
import { HAS_SEEN_ONBOARDING_KEY } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { DovraLogo } from 'packages/icons/DovraLogo';
import { navigationService } from 'packages/navigation';
import { AppAsyncStorage } from 'packages/storage';
import { Box, Button, Text, TouchableOpacity } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_SPLASH_SCREEN_CLICK_EXPLORE,
  K_TRACKING_DOVRA_PAGE_SPLASH_SCREEN_CLICK_LOGIN,
  K_TRACKING_DOVRA_PAGE_SPLASH_SCREEN_CLICK_SIGNUP,
} from 'packages/tracking/startEvents';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { Picture } from './Picture';
import { pages } from './pages';

/**
 * Scrolls through the pages by itself, each for as long as its picture moves. It stands still below another screen, and for
 * who prefers that.
 */
function useCarousel(width: number) {
  const pager = useRef<ComponentRef<typeof ScrollView>>(null);
  const [activePage, setActivePage] = useState(0);
  const isCalm = useReducedMotion();
  const isFocused = useIsFocused();

  useEffect(() => {
    // Only the timer stops here: swiping still works, and when focus returns the page gets its
    // full time again.
    if (isCalm || !isFocused) return undefined;
    // Wraps round: with three pages, 2 is followed by (2 + 1) % 3 = 0, and the pager runs back to
    // the start.
    const next = (activePage + 1) % pages.length;
    const timer = setTimeout(
      () => pager.current?.scrollTo({ x: next * width, animated: true }),
      pages[activePage]!.durationMs,
    );
    // Clears the timer whenever the page, the width or the focus changes; otherwise an old one
    // would pull the pager away after a swipe, or scroll by an outdated width.
    return () => clearTimeout(timer);
  }, [activePage, width, isCalm, isFocused]);

  // The nearest page counts: at width 375 an offset of 200 gives 0.53 and so page 1, about halfway
  // through the move. The bounds matter when the pager is pulled past its ends: -200 would give
  // -1, and `pages[activePage]!` would be undefined.
  const onScroll = ({ nativeEvent }: { nativeEvent: { contentOffset: { x: number } } }) =>
    setActivePage(Math.min(pages.length - 1, Math.max(0, Math.round(nativeEvent.contentOffset.x / width))));
  return { pager, activePage, onScroll };
}

/** What the words and buttons need above and below: in a low window the picture gives way to them. */
const AROUND_PICTURE = 330;

/** Welcomes a new guest with what the app is for. */
export default function SplashScreenV3() {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const width = useColumnWidth();
  const { pager, activePage, onScroll } = useCarousel(width);
  const { height } = useWindowDimensions();
  // A picture is 0.8 times as high as wide, so the free height is divided by 0.8. With 375 by 667
  // the limits are 311, 400 and 421, and 311 wins; at a height of 500 it is 212.5. Below 330 the
  // result would be negative, hence the 0.
  const pictureSize = Math.max(0, Math.min(width - 64, 400, (height - AROUND_PICTURE) / 0.8));

  // The welcome pages count as seen once they are closed for good; a look at the log-in page leaves them open.
  useEffect(() => () => void AppAsyncStorage.set(HAS_SEEN_ONBOARDING_KEY, 'true'), []);

  // Resets rather than navigates, so that no way leads back to the welcome pages.
  const skip = () => {
    logEvent(K_TRACKING_DOVRA_PAGE_SPLASH_SCREEN_CLICK_EXPLORE);
    void navigationService.reset('MainScreen');
  };
  const signUp = () => {
    logEvent(K_TRACKING_DOVRA_PAGE_SPLASH_SCREEN_CLICK_SIGNUP);
    void navigationService.navigate('RegisterScreen');
  };
  const logIn = () => {
    logEvent(K_TRACKING_DOVRA_PAGE_SPLASH_SCREEN_CLICK_LOGIN);
    void navigationService.navigate('LoginScreen');
  };

  // The pages stand side by side, each exactly `width` wide, because the scroll offset is divided
  // by that. All stay mounted, so those out of view are hidden from screen readers.
  return (
    <ScreenContainer testID="splash_screen">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" px="m" height={56}>
        <DovraLogo />
        <TouchableOpacity onPress={skip} testID="splash_screen_skip" accessibilityRole="button" style={styles.skip}>
          <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary">
            {t('onboarding_usp.button.skip')}
          </Text>
        </TouchableOpacity>
      </Box>
      <Box flex={1} justifyContent="center">
        <ScrollView
          ref={pager}
          horizontal
          // Its pages hold nothing to press, and can be read by keyboard, too.
          tabIndex={0}
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={onScroll}
          style={{ flexGrow: 0 }}
        >
          {pages.map(({ id, titleKey, descriptionKey, durationMs }, index) => (
            <Box key={id} width={width} alignItems="center" px="xxl" gap="xs" aria-hidden={index !== activePage}>
              <Picture id={id} size={pictureSize} durationMs={durationMs} isActive={index === activePage} />
              <Text variant="h2" textAlign="center" mt="l" accessibilityRole="header">
                {t(titleKey)}
              </Text>
              <Text variant="label14" color="inkSecondary" textAlign="center">
                {t(descriptionKey)}
              </Text>
            </Box>
          ))}
        </ScrollView>
        <Box alignItems="center" mt="xl">
          <PageIndicatorDots totalPage={pages.length} activePage={activePage} />
        </Box>
      </Box>
      <Box px="m" pb="m" gap="xs">
        <ButtonWithNudge
          buttonText={t('intro.button.sign_up')}
          nudgeName={Nudge.USP_SCREEN}
          onPress={signUp}
          testID="btn-sign-up"
        />
        <Button variant="secondary" onPress={logIn} testID="btn-log-in">
          {t('intro.button.log_in')}
        </Button>
      </Box>
    </ScreenContainer>
  );
}

/** Browsers ignore `hitSlop`, so the control itself is as large as its touch area. */
const styles = StyleSheet.create({
  skip: { height: 56, justifyContent: 'center', paddingHorizontal: 16, marginRight: -16 },
});
