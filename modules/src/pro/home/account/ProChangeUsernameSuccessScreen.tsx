import { useRoute } from '@react-navigation/native';
import { navigationService } from 'packages/navigation';
import type { RouteParams } from 'packages/navigation/routes';
import { UsernameTaken } from 'packages/username/create/UsernameTaken';

export default function ProChangeUsernameSuccessScreen() {
  const { username } = useRoute().params as RouteParams['ProChangeUsernameSuccessScreen'];
  return <UsernameTaken username={`@${username}`} onPress={() => void navigationService.reset('ProMainScreen')} />;
}
