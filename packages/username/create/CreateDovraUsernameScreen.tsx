/*
 * Puts the username form on a scrollable page with a header. Once the name is saved, it moves on
 * to the success screen without passing the name along: that screen reads it from the query that
 * the update has filled.
 */
import { useNavigation } from '@react-navigation/native';
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { navigationService } from 'packages/navigation';
import { useNavigationHeader } from 'packages/tessel-ui';
import { CreateDovraUsernameForm } from './CreateDovraUsernameForm';

/** Where a customer trades the name that the system gave for one of their own. */
export default function CreateDovraUsernameScreen() {
  useNavigationHeader({ navigation: useNavigation() });
  return (
    <ScreenContainer safeAreaTop={false}>
      <KeyboardAwareScrollView contentContainerStyle={{ flexGrow: 1 }} bottomOffset={24}>
        <CreateDovraUsernameForm
          onSubmit={() => void navigationService.resetWithHomeScreen('CreateDovraUsernameSuccessScreen')}
        />
      </KeyboardAwareScrollView>
    </ScreenContainer>
  );
}
