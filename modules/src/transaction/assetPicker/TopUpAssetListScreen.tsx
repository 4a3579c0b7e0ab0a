/*
 * Feeds the shared asset list with the listed wallets and, on a tap, opens the choice of receiving
 * network for that currency group. IDR gets an explanatory subtitle in place of its name, and no
 * amounts are shown at the row ends.
 */
import { useNavigation } from '@react-navigation/native';
import { useQueryWallets } from 'modules/coins/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { showReceiveNetworkList } from 'modules/transaction/receive/public';
import { useNavigationHeader } from 'packages/tessel-ui';
import { AssetList } from './AssetList';

/** Chooses what crypto is to come in. */
export default function TopUpAssetListScreen() {
  const { t } = useCommonProps();
  useNavigationHeader({ navigation: useNavigation(), title: t('pro.depowd.deposit.header') });
  return (
    <AssetList
      of={useQueryWallets()}
      placeholder={t('pro.depowd.search')}
      subtitleOf={({ currencyGroup, name }) => (currencyGroup === 'IDR' ? t('pro.receive.label.as_idrt') : name)}
      testID="btn-deposit"
      onSelect={({ currencyGroup }) => showReceiveNetworkList(currencyGroup)}
    />
  );
}
