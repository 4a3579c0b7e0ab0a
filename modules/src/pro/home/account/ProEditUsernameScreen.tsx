/*
 * Wraps the shared username form in a scroll view that makes room for the keyboard, and hands the
 * submitted name on to the success screen as a route parameter. It replaces itself there, so that
 * going back does not lead to the form again.
 */
import { useNavigation } from '@react-navigation/native';
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { navigationService } from 'packages/navigation';
import { useNavigationHeader } from 'packages/tessel-ui';
import { CreateDovraUsernameForm } from 'packages/username/create/CreateDovraUsernameForm';

/** Where a customer trades the name that the system gave for one of their own, once. */
export default function ProEditUsernameScreen() {
  useNavigationHeader({ navigation: useNavigation() });
  return (
    <ScreenContainer safeAreaTop={false}>
      <KeyboardAwareScrollView contentContainerStyle={{ flexGrow: 1 }} bottomOffset={24}>
        <CreateDovraUsernameForm
          isLetterNeeded
          onSubmit={(username) => void navigationService.replace('ProChangeUsernameSuccessScreen', { username })}
        />
      </KeyboardAwareScrollView>
    </ScreenContainer>
  );
}
