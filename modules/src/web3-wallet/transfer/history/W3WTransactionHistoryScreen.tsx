/*
 * Shows the wallet's transactions with two filters above them, network and type. Both choices live
 * here as state and go down to the list as an id and a value. They also decide what an empty list
 * says: that the filters leave nothing, with a button that lifts them, or that there is nothing
 * yet.
 */
import { useNavigation } from '@react-navigation/native';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { K_ALL_NETWORK_ITEM, type W3WNetworkChoice } from 'modules/web3-wallet/core/public';
import { HistoryListEmptyComponent, SelectNetworkButton } from 'modules/web3-wallet/parts/public';
import { ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { Box, useNavigationHeader } from 'packages/tessel-ui';
import { useState } from 'react';
import {
  FilterTransactionType,
  K_TRANSACTION_TYPE_OPTIONS,
  type TransactionTypeOption,
} from './list/FilterTransactionType';
import { TransactionHistoryList } from './list/TransactionHistoryList';

/** All that has happened in the wallet, of one kind or on one network if the customer wants that. */
export default function W3WTransactionHistoryScreen() {
  const { t } = useTranslation();
  const [network, setNetwork] = useState<W3WNetworkChoice>(K_ALL_NETWORK_ITEM);
  const [type, setType] = useState<TransactionTypeOption>(K_TRANSACTION_TYPE_OPTIONS[0]);
  // The network is compared by id but the type by identity, so the filter has to hand back the
  // very objects of K_TRANSACTION_TYPE_OPTIONS. A copy of the first one would count as a filter.
  const isFiltered = network.id !== K_ALL_NETWORK_ITEM.id || type !== K_TRANSACTION_TYPE_OPTIONS[0];
  // Sets the same two values that isFiltered compares with, so it is false afterwards.
  const showAll = () => {
    setNetwork(K_ALL_NETWORK_ITEM);
    setType(K_TRANSACTION_TYPE_OPTIONS[0]);
  };
  useNavigationHeader({ navigation: useNavigation(), title: t('wallet.web3.history.tab') });
  return (
    <ScreenContainer safeAreaTop={false}>
      <Box flexDirection="row" flexWrap="wrap" gap="xs" px="m" py="xs">
        <SelectNetworkButton network={network} onChange={setNetwork} />
        <FilterTransactionType value={type} onChange={setType} />
      </Box>
      <TransactionHistoryList
        blockchain_id={network.id}
        tx_type={type.value}
        empty={
          isFiltered ? (
            <EmptyState
              title={t('web3.history.filtered_empty.title')}
              button={t('web3.history.filtered_empty.cta')}
              onPress={showAll}
            />
          ) : (
            <HistoryListEmptyComponent />
          )
        }
      />
    </ScreenContainer>
  );
}
