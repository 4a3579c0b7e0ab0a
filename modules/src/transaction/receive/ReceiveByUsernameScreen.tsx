/*
 * Shows the page for receiving by username, with the currency's token in the title. The currency
 * group from the route feeds both that title and the network list that a press on the way opens,
 * so the customer stays with the same currency.
 */
import { renameIDRT } from 'modules/pro/core/public';
import { ReceiveByUsername, ReceivePage } from 'modules/pro/shared/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { DovraIcon } from 'packages/icons';
import { showReceiveNetworkList } from './ReceiveNetworkListBottomSheet';

/** Receives from other customers of Dovra, who need no address. */
export default function ReceiveByUsernameScreen() {
  const { t, route } = useCommonProps<'ReceiveByUsernameScreen'>();
  // The params may be absent altogether, or present without a group; both end in an empty string.
  const { currencyGroup = '' } = route.params ?? {};
  return (
    <ReceivePage
      title={t('pro.receive.tray.header', { token: renameIDRT(currencyGroup) })}
      way={{ icon: <DovraIcon />, title: t('pro.receive.tray.section.my_username.label') }}
      onChangeWay={() => showReceiveNetworkList(currencyGroup)}
      testID="ReceiveByUsernameScreen"
    >
      <ReceiveByUsername />
    </ReceivePage>
  );
}
