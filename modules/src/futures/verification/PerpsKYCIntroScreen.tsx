/*
 * Introduces futures before the verification form: a video if there is one, three selling points,
 * and a checkbox that unlocks the button. Pressing the button stores that the intro was seen, logs
 * the click, goes back and then opens a bottom sheet. Only confirming that sheet resets navigation
 * to the form, so the intro itself collects no answers.
 */
import { useNavigation } from '@react-navigation/native';
import { AppUpdateWidgetIcon } from 'modules/announcements/public';
import { usePerpsConfigExperiment } from 'modules/pro/core/public';
import { SimpleCheckbox } from 'modules/shared/controls/SimpleCheckbox';
import { ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { PlayCircle } from 'packages/icons/PlayCircle';
import { navigationService } from 'packages/navigation';
import { shortLinkTo, thumbnailAddress } from 'packages/platform/embeddedPage/videoAddress';
import { defaultKVStore } from 'packages/storage';
import {
  BottomSheetService,
  Box,
  Button,
  Image,
  Text,
  TouchableOpacity,
  useNavigationHeader,
  useTheme,
} from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PERPS_KYC_INTRO_CLICK_CTA,
  K_TRACKING_DOVRA_PERPS_KYC_INTRO_CLICK_VIDEO,
} from 'packages/tracking/events';
import { useState } from 'react';
import { PerpsKYCBlockerBottomSheet } from '../guard/PerpsKYCBlockerBottomSheet';
import { useIntroVideoId } from '../introVideo';
import { K_STORAGE_PERPS_KYC_HAS_SEEN_INTRO } from '../kyc/storageKeys';

/**
 * Translation keys, not texts. The title key is also the React key of its row, so two points must
 * not share one. Both texts of a point receive the leverage value when they are translated.
 */
const points = [
  { title: 'pro.futures.onboarding.usp1.title', text: 'pro.futures.onboarding.usp1.desc' },
  { title: 'pro.futures.onboarding.usp2.title', text: 'pro.futures.onboarding.usp2.desc' },
  { title: 'pro.futures.onboarding.usp3.title', text: 'pro.futures.onboarding.usp3.desc' },
];

/** What futures are, before the customer gives the data for them. */
export default function PerpsKYCIntroScreen() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { logEvent } = useTracking();
  const { leverageText } = usePerpsConfigExperiment();
  // Starts unticked at each mount and isn't stored, so the button is locked again whenever the
  // screen is opened anew.
  const [isUnderstood, setUnderstood] = useState(false);
  useNavigationHeader({ navigation: useNavigation() });

  // The order matters here: the flag and the event come before any navigation, so they are
  // recorded even if the customer then dismisses the sheet. Leaving the screen without the button
  // stores nothing.
  const start = async () => {
    defaultKVStore.set(K_STORAGE_PERPS_KYC_HAS_SEEN_INTRO, true);
    logEvent(K_TRACKING_DOVRA_PERPS_KYC_INTRO_CLICK_CTA);
    // Awaited so that the sheet is requested only once going back has settled, instead of while
    // this screen is still being left.
    await navigationService.back();
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <PerpsKYCBlockerBottomSheet
          onClose={close}
          onConfirm={() => {
            // The sheet is closed before the stack is reset, so that it doesn't stay open over the
            // form. Closing it in another way runs `onClose` alone and leaves the customer where
            // going back led.
            close();
            void navigationService.resetWithFeatureStack('PerpsKYCMainScreen');
          }}
        />
      ),
    });
  };

  return (
    <ScreenContainer safeAreaTop={false} testID="perps_kyc_intro_screen">
      <StyledScrollView contentContainerStyle={{ flexGrow: 1, padding: 16 }}>
        <IntroVideo />
        <Text variant="h1" accessibilityRole="header" maxFontSizeMultiplier={1.5} mb="l">
          {t('pro.futures.onboarding.usp.title')}
        </Text>
        {points.map(({ title, text }) => (
          <Box key={title} flexDirection="row" gap="s" mb="l">
            <AppUpdateWidgetIcon color={colors.inkPrimary} />
            <Box flex={1}>
              <Text variant="label16" fontFamily="Inter-SemiBold">
                {t(title, { value: leverageText })}
              </Text>
              <Text variant="label14" color="inkSecondary" mt="xxxs">
                {t(text, { value: leverageText })}
              </Text>
            </Box>
          </Box>
        ))}
      </StyledScrollView>
      <Box px="m" py="xs" gap="xs">
        <SimpleCheckbox
          value={isUnderstood}
          onChange={setUnderstood}
          label={t('pro.futures.onboarding.usp.checkbox')}
          testID="checkbox-introduction"
        />
        <Button onPress={() => void start()} disabled={!isUnderstood} testID="btn-get-started">
          {t('pro.futures.onboarding.usp.cta')}
        </Button>
      </Box>
    </ScreenContainer>
  );
}

/**
 * Takes its id from a hook and renders nothing without one, so the page then simply begins with
 * its heading.
 */
function IntroVideo() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { logEvent } = useTracking();
  const videoId = useIntroVideoId();
  // This return has to stay below the hooks: React needs the same hooks in the same order on each
  // render, also when the id arrives later.
  if (!videoId) return null;
  return (
    <TouchableOpacity
      accessibilityLabel={t('pro.futures.onboarding.video.label')}
      mb="xl"
      onPress={() => {
        // The promise is dropped on purpose with `void`, so the click is logged without waiting
        // for the player to open.
        void navigationService.navigate('YoutubePlayerScreen', { videoId });
        logEvent(K_TRACKING_DOVRA_PERPS_KYC_INTRO_CLICK_VIDEO, { url: shortLinkTo(videoId), videoId });
      }}
    >
      <Box borderRadius="s" overflow="hidden" bg="canvasSecondary" style={{ aspectRatio: 16 / 9 }}>
        <Image source={thumbnailAddress(videoId)} width="100%" height="100%" contentFit="cover" aria-hidden />
        <Box position="absolute" top={0} right={0} bottom={0} left={0} alignItems="center" justifyContent="center">
          <Box bg="overlay" borderRadius="full">
            <PlayCircle width={50} height={50} color={colors.staticLight} />
          </Box>
        </Box>
      </Box>
    </TouchableOpacity>
  );
}
