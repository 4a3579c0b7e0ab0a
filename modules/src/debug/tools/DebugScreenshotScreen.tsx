import { useNavigation } from '@react-navigation/native';
import { ScreenshotListener } from 'modules/notification/public';
import { Text, useNavigationHeader } from 'packages/tessel-ui';

/** Whoever takes a picture of this screen is asked whether to share it. */
export default function DebugScreenshotScreen() {
  useNavigationHeader({ navigation: useNavigation(), title: 'Screenshot' });
  return (
    <ScreenshotListener>
      <Text variant="label14" m="m">
        Take a screenshot. The profit calculator that belongs here is not in this version yet.
      </Text>
    </ScreenshotListener>
  );
}
