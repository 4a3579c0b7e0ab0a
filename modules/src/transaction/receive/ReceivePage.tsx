/*
 * Lays out a page about one way of receiving: a header with the token, a cell that names the way
 * and opens the list of the others, and the page's own content below. Pulling down refetches the
 * queries through useGroupQuery, so the children need no refresh control of their own.
 */
import { useNavigation } from '@react-navigation/native';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { useGroupQuery } from 'packages/network';
import { Cell, useNavigationHeader } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { showReceiveNetworkList } from './ReceiveNetworkListBottomSheet';

type Props = {
  /**
   * The group as the wallets know it. For the rupiah that is "IDR": the title turns it into
   * "IDRT", but the network list must get it unchanged, as it looks the wallet up by this value.
   */
  currencyGroup: string;
  /** The way of receiving that the page is about; a press leads to the others. */
  way: { icon: ReactNode; title: string };
  testID: string;
  children: ReactNode;
};

export function ReceivePage({ currencyGroup, way, testID, children }: Props) {
  const { t } = useTranslation();
  const { isRefresh, refetchAll } = useGroupQuery();
  // On a network the rupiah is a token with a name of its own.
  const token = currencyGroup === 'IDR' ? 'IDRT' : currencyGroup;
  useNavigationHeader({ navigation: useNavigation(), title: t('pro.receive.tray.header', { token }) });
  return (
    <ScreenContainer safeAreaTop={false} testID={testID}>
      <ScrollView
        contentContainerStyle={{ paddingBottom: 24 }}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={() => void refetchAll()} />}
      >
        <Cell
          {...way}
          variant="cell-24"
          decoration={{ variant: 'icon-button' }}
          onPress={() => showReceiveNetworkList(currencyGroup)}
          testIDProps={{ cell: 'btn-choose-network' }}
        />
        {children}
      </ScrollView>
    </ScreenContainer>
  );
}
