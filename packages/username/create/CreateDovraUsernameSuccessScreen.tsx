/*
 * Congratulates on the name held by the query that the update wrote to, so no reload is needed
 * first.
 */
import { navigationService } from 'packages/navigation';
import { useQueryDovraUsernameMe } from '../queries';
import { UsernameTaken } from './UsernameTaken';

export default function CreateDovraUsernameSuccessScreen() {
  const username = useQueryDovraUsernameMe().data?.data.payload?.username;
  return <UsernameTaken username={username} onPress={() => void navigationService.reset('MainScreen')} />;
}
