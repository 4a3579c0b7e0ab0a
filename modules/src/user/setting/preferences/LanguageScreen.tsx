/*
 * Lets the customer pick one of the listed languages and switches the app to it when the button is
 * pressed. The press runs in a fixed order: log the event, put up the loading popup, load the
 * texts, switch, save the preference, take the popup down and go to the home screen. A load that
 * fails ends the run before the switch, with an error message and this screen still open. A save
 * that fails is ignored, since the app has changed its language by then.
 */
import { useNavigation } from '@react-navigation/native';
import { PopupLoadingService, ScreenContainer } from 'packages/components';
import { loadLanguage, useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, RadioButton, SnackbarService, Text, useNavigationHeader } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_LANGUAGE_SCREEN_CHANGE_LANGUAGE } from 'packages/tracking/events';
import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { languages } from './languages';
import { useMutateChangeLanguagePreference } from './useMutateChangeLanguagePreference';

/**
 * The popup stays at least this long, so that a quick load does not make it flash. The load runs
 * during the pause: one of 200 ms still shows the popup for 1000 ms, one of 2500 ms for about
 * 2500, not 3500.
 */
const SHOWN_MS = 1000;
const PATIENCE_MS = 3000;

const ignore = () => {};
const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
/** What is slow goes on without the customer, who cannot leave while the loading popup is up. */
const briefly = (work: Promise<unknown>) => Promise.race([work, pause(PATIENCE_MS)]);

export default function LanguageScreen({ isPro = false }: { isPro?: boolean }) {
  const { t, i18n } = useTranslation();
  const tracking = useTracking();
  const { mutateAsync: save } = useMutateChangeLanguagePreference();
  // A current language that is not in the list gives undefined: no radio button is chosen, and the
  // change button stays disabled until one is.
  const [selected, setSelected] = useState(() => languages.find(({ value }) => value === i18n.language)?.value);
  // A ref and not state, because a second tap can come before the next render and must already see
  // the change.
  const isChanging = useRef(false);
  useNavigationHeader({ navigation: useNavigation(), title: t('settings.button.language') });

  const handleChangeLanguage = async () => {
    if (!selected || isChanging.current) return;
    isChanging.current = true;
    tracking.logEvent(K_TRACKING_DOVRA_PAGE_LANGUAGE_SCREEN_CHANGE_LANGUAGE, { toLanguage: selected });
    await PopupLoadingService.show().catch(ignore);
    try {
      // Both outcomes are handled at once, so a load that fails during the pause below is no
      // unhandled rejection. When the 3000 ms run out first, the race resolves and the result is
      // true: only a real failure counts as not loaded.
      const isLoaded = briefly(loadLanguage(selected)).then(
        () => true,
        () => false,
      );
      await pause(SHOWN_MS);
      if (!(await isLoaded)) {
        SnackbarService.show({ type: 'danger', description: t('error.internet_timeout') });
        return;
      }
      await i18n.changeLanguage(selected);
      // Asked of i18n itself after the switch, so that the message comes in the new language; the
      // t above belongs to the render before it.
      SnackbarService.show({ description: i18n.t('snackbar.change_language') });
      await briefly(save({ language: selected })).catch(ignore);
    } finally {
      // Runs after the early return too, so a failed load leaves the button ready for another try.
      // The navigation below is then not reached.
      isChanging.current = false;
      await PopupLoadingService.hide().catch(ignore);
    }
    void navigationService.navigate(isPro ? 'ProMainScreen' : 'MainScreen');
  };

  return (
    <ScreenContainer safeAreaTop={false}>
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <Box p="m" gap="s" accessibilityRole="radiogroup">
          <RadioButton.Group value={selected} onValueChange={setSelected}>
            {languages.map(({ value, name, Flag, testID }) => (
              <Box
                key={value}
                borderWidth={1}
                borderRadius="s"
                borderColor={value === selected ? 'productPrimary' : 'outline'}
              >
                <RadioButton.Item value={value} minHeight={64} borderRadius="s" testID={testID}>
                  <Box flexDirection="row" alignItems="center" gap="s">
                    <Box>
                      <Flag aria-hidden />
                    </Box>
                    <Text variant="label16" fontFamily="Inter-SemiBold">
                      {name}
                    </Text>
                  </Box>
                </RadioButton.Item>
              </Box>
            ))}
          </RadioButton.Group>
        </Box>
      </ScrollView>
      <Button
        onPress={() => void handleChangeLanguage()}
        containerProps={{ mx: 'm', my: 's' }}
        disabled={!selected}
        testID="btn-change"
      >
        {t('settings.language.button.change_language')}
      </Button>
    </ScreenContainer>
  );
}
