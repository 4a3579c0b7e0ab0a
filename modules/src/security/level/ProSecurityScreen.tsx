/*
 * Shows the account security screen inside one more container without the top safe area.
 */
import { ScreenContainer } from 'packages/components';
import AccountSecurityScreen from './AccountSecurityScreen';

export default function ProSecurityScreen() {
  return (
    <ScreenContainer safeAreaTop={false}>
      <AccountSecurityScreen />
    </ScreenContainer>
  );
}
