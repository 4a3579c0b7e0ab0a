/*
 * Takes a symbol, from the picker or from the route, asks for the network and opens the detail
 * screen with both. Each way in ends in `receive`, so the sheet is the same for a pressed row, a
 * remembered asset and a given symbol.
 */
import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { FeatureFlagStatus, getFeatureStatus, ProProductFeatureControl } from 'packages/navigation/featureControl';
import { useNavigationHeader } from 'packages/tessel-ui';
import { useCallback, useEffect } from 'react';
import { chooseNetwork } from './ChooseNetworkBottomSheet';
import { ProAssetPicker } from './ProAssetPicker';
import { useAssetHistory } from './useAssetHistory';

const K_STORAGE_RECEIVE_SEARCH_HISTORY_KEY = 'K_STORAGE_RECEIVE_SEARCH_HISTORY_KEY';

/** Chooses what is to come into the Pro wallet, and on which way. */
export default function ProReceiveAssetSelectionScreen() {
  const { navigationService, route, t } = useCommonProps<'ProReceiveAssetSelectionScreen'>();
  useNavigationHeader({ navigation: useNavigation(), title: t('pro.depowd.deposit.header') });

  // Kept the same between renders because the effect below depends on it: a new function each time
  // would open the sheet again after every render.
  const receive = useCallback(
    (symbol: string) => {
      const open = (way: { network: string } | { isDovraUsername: true }) =>
        void navigationService.navigate('ProReceiveDetailScreen', { symbol, ...way });
      // Asked for each asset, so the username may be offered for one and left out for another.
      const status = getFeatureStatus(ProProductFeatureControl.OFFCHAIN_RECEIVE, { token: symbol });
      chooseNetwork({
        symbol,
        transactionType: 'receive',
        onNetwork: (network) => open({ network }),
        onUsername: status === FeatureFlagStatus.LIVE ? () => open({ isDovraUsername: true }) : undefined,
      });
    },
    [navigationService],
  );
  const known = route.params?.symbol;
  useEffect(() => {
    if (known) receive(known);
  }, [known, receive]);

  const history = useAssetHistory(K_STORAGE_RECEIVE_SEARCH_HISTORY_KEY, receive);
  return <ProAssetPicker rupiahName={t('pro.receive.label.as_idrt')} {...history} />;
}
