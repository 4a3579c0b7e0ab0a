/*
 * Offers a row that opens the websocket log and a switch that turns logging on or off. The switch
 * reads and writes the shared logger store directly, so this component keeps no state of its own.
 */
import { useWebsocketLoggerStore } from 'modules/pro/core/log/useWebsocketLoggerStore';
import { Switch } from 'modules/shared/controls/Switch';
import { SettingsListRow } from 'modules/shared/header/SettingsListRow';
import { navigationService } from 'packages/navigation';
import { ToolRow } from './ToolRow';

/**
 * Serves as the visible text and as the switch's name for screen readers.
 */
const SWITCH = 'Websocket Logging Enabled';

/** What the exchange's streams have sent. */
export function WebsocketLoggerDebugMenu() {
  const { isLoggingEnabled, setLoggingEnabled } = useWebsocketLoggerStore();
  return (
    <>
      <SettingsListRow onPress={() => void navigationService.navigate('WebsocketLoggerScreen')}>
        Websocket Logger
      </SettingsListRow>
      <ToolRow label={SWITCH}>
        <Switch accessibilityLabel={SWITCH} value={isLoggingEnabled} onChange={setLoggingEnabled} />
      </ToolRow>
    </>
  );
}
