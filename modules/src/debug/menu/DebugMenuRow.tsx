import { SettingsListRow } from 'modules/shared/header/SettingsListRow';
import { configRegistry } from 'packages/config';
import { navigationService } from 'packages/navigation';

/** The way to the debug menu for a list of settings. */
export const DebugMenuRow = ({ label = 'Debug Screen' }: { label?: string }) =>
  configRegistry.isDebugMenuAllowed() ? (
    <SettingsListRow minHeight={56} onPress={() => void navigationService.navigate('DebugScreen')}>
      {label}
    </SettingsListRow>
  ) : null;
