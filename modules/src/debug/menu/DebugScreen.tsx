/*
 * Lists the debug tools as rows under headings, below the switches for the floating button, the
 * websocket log and the feature flags. The rows come from one table, so a new tool needs only a
 * new entry there. Pressing a row either goes to a route or calls a function, depending on what
 * the entry holds.
 */
import { useNavigation } from '@react-navigation/native';
import { SettingsListRow } from 'modules/shared/header/SettingsListRow';
import { ScreenContainer } from 'packages/components';
import { navigationService, type RouteName } from 'packages/navigation';
import { BottomSheetService, useNavigationHeader } from 'packages/tessel-ui';
import { ScrollView } from 'react-native';
import { FeatureFlagsList } from '../settings/FeatureFlagsList';
import { ProKYCActivation } from '../tools/ProKYCActivation';
import { Heading } from './Heading';
import { ShowFloatingDebugButtonItem } from './ShowFloatingDebugButtonItem';
import { WebsocketLoggerDebugMenu } from './WebsocketLoggerDebugMenu';

/**
 * A text is taken as the name of a route to navigate to; a function becomes the press handler
 * itself.
 */
type Tool = [label: string, open: RouteName | (() => void)];

/**
 * The activation is a bottom sheet and not a route, so it is handed the sheet's own close function
 * to dismiss itself.
 */
const showProActivation = () =>
  BottomSheetService.show({ renderContent: ({ close }) => <ProKYCActivation close={close} /> });

/**
 * Keys are the headings, and both groups and tools appear in the order written here. Labels serve
 * as React keys beside their heading, so within a group they must differ from each other and from
 * the heading.
 */
const groups: Record<string, Tool[]> = {
  App: [
    ['Environment', 'DebugConfig'],
    ['Experiments', 'DebugAmplitudeExperiment'],
    ['Storage Manager', 'StorageManagerScreen'],
    ['Network Logger', 'DebugNetworkLogger'],
  ],
  Account: [
    ['FCM Token', 'DebugFCMScreen'],
    ['JWT', 'DebugJWTScreen'],
    ['Biometric Auth', 'DebugBiometricAuth'],
    ['Create PIN', 'DebugPinScreenRedesign'],
  ],
  Previews: [
    ['Shared Forms', 'DebugSharedFormScreen'],
    ['DCA Schedule Picker', 'DebugDCASchedulePicker'],
    ['FAQ', 'DebugFAQScreen'],
    ['KYC Instructions', 'KYCInstructionDebugScreen'],
    ['Price Alerts', 'DebugPriceAlertScreen'],
    ['Pro Activation', showProActivation],
    ['QR Code Scanner', 'QRCodeScannerDebugScreen'],
    ['Screenshot', 'DebugScreenshotScreen'],
  ],
};

/** The way to every tool of test builds. Testers read English, so nothing here is translated. */
export default function DebugScreen() {
  useNavigationHeader({ navigation: useNavigation(), title: 'Debug Screen' });
  return (
    <ScreenContainer safeAreaTop={false}>
      <ScrollView>
        <ShowFloatingDebugButtonItem />
        <WebsocketLoggerDebugMenu />
        <FeatureFlagsList />
        {Object.entries(groups).map(([heading, tools]) => [
          <Heading key={heading} title={heading} />,
          ...tools.map(([label, open]) => (
            <SettingsListRow
              key={label}
              onPress={typeof open === 'string' ? () => void navigationService.navigate(open as 'DebugConfig') : open}
            >
              {label}
            </SettingsListRow>
          )),
        ])}
      </ScrollView>
    </ScreenContainer>
  );
}
