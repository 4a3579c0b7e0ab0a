/*
 * Puts the shared theme switcher on a screen of its own, with the heading fixed above the part
 * that scrolls.
 */
import { useNavigation } from '@react-navigation/native';
import { DarkModeSwitcher } from 'modules/shared/theme/DarkModeSwitcher';
import { ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { Text, useNavigationHeader } from 'packages/tessel-ui';

/** Serves the retail and the Pro area alike. */
export default function DarkModeSwitchScreen() {
  const { t } = useTranslation();
  // No title is passed, because the heading stands in the page itself. The header sits above the
  // content, which is why the container leaves out the top inset.
  useNavigationHeader({ navigation: useNavigation() });
  return (
    <ScreenContainer safeAreaTop={false}>
      <Text variant="h2" accessibilityRole="header" px="m" pt="m" pb="xs">
        {t('settings.dark_mode.header')}
      </Text>
      <StyledScrollView>
        <DarkModeSwitcher />
      </StyledScrollView>
    </ScreenContainer>
  );
}
