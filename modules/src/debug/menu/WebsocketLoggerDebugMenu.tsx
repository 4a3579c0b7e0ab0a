import { SettingsListRow } from 'modules/shared/header/SettingsListRow';
import { navigationService } from 'packages/navigation';

/** What the exchange's streams have sent. */
export const WebsocketLoggerDebugMenu = () => (
  <SettingsListRow onPress={() => void navigationService.navigate('WebsocketLoggerScreen')}>
    Websocket Logger
  </SettingsListRow>
);
