import type { WalletBalanceListItem } from 'modules/coins/public';
import { useQueryWallets } from 'modules/coins/public';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { Box } from 'packages/tessel-ui';
import { type ComponentProps, type ReactElement, type Ref, useCallback } from 'react';
import type { FlatList } from 'react-native';
import { WalletBalanceItem } from './WalletBalanceItem';

const ROW = 64;

type Props = Omit<ComponentProps<typeof StyledFlatList<WalletBalanceListItem>>, 'data' | 'renderItem'> & {
  /** Undefined while it is not known which ones to show. */
  wallets: WalletBalanceListItem[] | undefined;
  /** The balances could not be loaded. */
  isError: boolean;
  /** In place of the rows when there are none. */
  empty?: ReactElement;
  ref?: Ref<FlatList<WalletBalanceListItem>>;
};

const codeOf = ({ currencyGroup }: WalletBalanceListItem) => currencyGroup;

export function WalletRows({ wallets, isError, empty, ...props }: Props) {
  const renderItem = useCallback(
    ({ item }: { item: WalletBalanceListItem }) => <WalletBalanceItem wallet={item} isError={isError} />,
    [isError],
  );
  return (
    <StyledFlatList
      {...props}
      data={wallets}
      keyExtractor={codeOf}
      renderItem={renderItem}
      ListEmptyComponent={wallets ? empty : <Waiting />}
      // A search that leaves two rows, or a switch that hides the rest, must not make the page jump.
      ListFooterComponent={<Box height={Math.max(1, 6 - (wallets?.length ?? 6)) * ROW} />}
    />
  );
}

/** Until the list of currencies is there; it may also fail. */
function Waiting() {
  const catalogue = useQueryWallets();
  const shapes = <RowShapes length={4} />;
  return (
    <Box px="m">
      <Section of={catalogue} loading={shapes}>
        {() => shapes}
      </Section>
    </Box>
  );
}
