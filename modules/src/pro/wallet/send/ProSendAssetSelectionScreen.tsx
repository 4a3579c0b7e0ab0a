/*
 * Wires the shared asset picker to the send flow: the symbol that the history hook hands to its
 * callback becomes the route param of ProSendAssetFormScreen, and whatever the hook returns is
 * passed on to the picker.
 */
import { useNavigation } from '@react-navigation/native';
import { ProAssetPicker, useAssetHistory } from 'modules/pro/shared/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { customerKey } from 'packages/storage';
import { useNavigationHeader } from 'packages/tessel-ui';

const K_STORAGE_SEND_SEARCH_HISTORY_KEY = customerKey('K_STORAGE_SEND_SEARCH_HISTORY_KEY');

/** Chooses what is to leave the Pro wallet. */
export default function ProSendAssetSelectionScreen() {
  const { navigationService, t } = useCommonProps<'ProSendAssetSelectionScreen'>();
  useNavigationHeader({ navigation: useNavigation(), title: t('pro.depowd.send.header') });
  const history = useAssetHistory(
    K_STORAGE_SEND_SEARCH_HISTORY_KEY,
    (symbol) => void navigationService.navigate('ProSendAssetFormScreen', { symbol }),
  );
  // The history props are spread last, so one of the same name would win over those written before
  // it.
  return <ProAssetPicker rupiahName={t('pro.send.header.as_idrt')} isForSending {...history} />;
}
