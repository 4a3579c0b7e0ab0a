/*
 * Gives testers one row for the list of alerts and one for the form of a new alert. Neither row
 * passes route params, so both screens fall back to BTC, and the onboarding page is not passed on
 * the way.
 */
import { useNavigation } from '@react-navigation/native';
import { SettingsListRow } from 'modules/shared/header/SettingsListRow';
import { ScreenContainer } from 'packages/components';
import { navigationService } from 'packages/navigation';
import { useNavigationHeader } from 'packages/tessel-ui';

/** For testers: the pages of price alerts without the way there. */
export default function DebugPriceAlertScreen() {
  useNavigationHeader({ navigation: useNavigation(), title: 'Price Alert' });
  return (
    <ScreenContainer safeAreaTop={false}>
      <SettingsListRow onPress={() => void navigationService.navigate('PriceAlertScreen')}>
        Price Alert List
      </SettingsListRow>
      <SettingsListRow onPress={() => void navigationService.navigate('CreatePriceAlertScreen')}>
        Create Price Alert
      </SettingsListRow>
    </ScreenContainer>
  );
}
