import { K_ALL_NETWORK_ITEM, type W3WNetworkChoice } from 'modules/web3-wallet/core/public';
import { SelectNetworkButton } from 'modules/web3-wallet/parts/public';
import { ScreenContainer } from 'packages/components';
import { Box } from 'packages/tessel-ui';
import { useState } from 'react';
import {
  FilterTransactionType,
  K_TRANSACTION_TYPE_OPTIONS,
  type TransactionTypeOption,
} from './list/FilterTransactionType';
import { TransactionHistoryList } from './list/TransactionHistoryList';

/** All that has happened in the wallet, of one kind or on one network if the customer wants that. */
export default function W3WTransactionHistoryScreen() {
  const [network, setNetwork] = useState<W3WNetworkChoice>(K_ALL_NETWORK_ITEM);
  const [type, setType] = useState<TransactionTypeOption>(K_TRANSACTION_TYPE_OPTIONS[0]);
  return (
    <ScreenContainer safeAreaTop={false}>
      <Box flexDirection="row" flexWrap="wrap" gap="xs" px="m" py="xs">
        <SelectNetworkButton network={network} onChange={setNetwork} />
        <FilterTransactionType value={type} onChange={setType} />
      </Box>
      <TransactionHistoryList blockchain_id={network.id} tx_type={type.value} showReceiveButtonOnEmptyState />
    </ScreenContainer>
  );
}
