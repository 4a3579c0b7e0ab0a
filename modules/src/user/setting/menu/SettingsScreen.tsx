/*
 * Puts the settings menu into a screen of its own, with a translated title in the navigation
 * header.
 */
import { useNavigation } from '@react-navigation/native';
import { ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { useNavigationHeader } from 'packages/tessel-ui';
import { SettingsViewV2 } from './SettingsViewV2';

export default function SettingsScreen() {
  const { t } = useTranslation();
  useNavigationHeader({ navigation: useNavigation(), title: t('settings.header') });
  // The bottom inset is switched off here because the footer inside the menu adds it to its own
  // padding.
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false} testID="settings_screen">
      <SettingsViewV2 />
    </ScreenContainer>
  );
}
