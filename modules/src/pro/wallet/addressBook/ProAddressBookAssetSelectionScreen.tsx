/*
 * Shows the asset picker as the first step of saving an address, and passes the choice on to the
 * page for the address itself.
 */
import { useNavigation } from '@react-navigation/native';
import { useProStore } from 'modules/pro/core/public';
import { ProAssetPicker } from 'modules/pro/shared/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useNavigationHeader } from 'packages/tessel-ui';

/** Chooses what will be sent to a new address. */
export default function ProAddressBookAssetSelectionScreen() {
  const { navigationService, t } = useCommonProps();
  useNavigationHeader({ navigation: useNavigation(), title: t('settings.addressbook.title_select_token') });
  return (
    <ProAssetPicker
      isForLater
      onSelect={(symbol) => {
        // Read once at the press, without subscribing to the store. An unknown name becomes empty,
        // and the next page then shows the symbol.
        const name = useProStore.getState().assetProperties.tokens?.[symbol]?.name ?? '';
        void navigationService.push('ProAddOnChainAddressScreen', { asset: { name, symbol } });
      }}
    />
  );
}
