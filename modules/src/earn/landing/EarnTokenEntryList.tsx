/*
 * Lists the assets of one kind of earn and tells its parent when the first new one is out of
 * sight. Products are matched to wallets to make the rows, and the first new row gets a ref.
 * Whenever the visible rows change, the list hands up that ref's view, or null if the row is in
 * sight or there is none.
 */
import type { SupportedCurrency } from 'modules/coins/public';
import { Separator } from 'packages/tessel-ui';
import { type ComponentRef, useCallback, useRef } from 'react';
import { FlatList, type FlatListProps, View } from 'react-native';
import type { EarnProductCurrency } from '../api';
import { EarnTokenEntryCardV2 } from './EarnTokenEntryCardV2';
import { isNewAsset } from './rows';

export type RowView = ComponentRef<typeof View>;

type Props = {
  data: EarnProductCurrency[];
  wallets: SupportedCurrency[];
  isLockedEarn: boolean;
  /** The first new asset, while it is out of sight. */
  onNewOutOfSight: (row: RowView | null) => void;
};

type Row = { token: EarnProductCurrency; wallet: SupportedCurrency };

const FIRST_ROWS = 5;
/**
 * A row that is partly cut off counts as out of sight.
 */
const whole = { itemVisiblePercentThreshold: 100 };

/** What one kind of earn offers. */
export function EarnTokenEntryList({ data, wallets, isLockedEarn, onNewOutOfSight }: Props) {
  const newRow = useRef<RowView>(null);
  // An asset without a wallet is left out, since name, ticker and logo come from there. The match
  // is exact, which works because the rows arrive with upper-case asset names.
  const rows = data.flatMap((token): Row[] => {
    const wallet = wallets.find(({ currencyGroup }) => currencyGroup === token.asset_name);
    return wallet ? [{ token, wallet }] : [];
  });
  // Without a new asset this is -1, firstNew is undefined and 5 rows are drawn at first. With the
  // new one at place 7, 8 rows are drawn, so its view exists before anybody scrolls.
  const firstNewPlace = rows.findIndex(({ token }) => isNewAsset(token));
  const firstNew = rows[firstNewPlace]?.token.asset_name;
  const follow = useCallback<NonNullable<FlatListProps<Row>['onViewableItemsChanged']>>(
    ({ viewableItems }) => {
      const isInSight = viewableItems.some(({ item }) => item.token.asset_name === firstNew);
      onNewOutOfSight(firstNew && !isInSight ? newRow.current : null);
    },
    [firstNew, onNewOutOfSight],
  );
  return (
    <FlatList
      // Lists take no other listener once they are there.
      key={firstNew}
      data={rows}
      // Rows from the start stay drawn, and the button scrolls to the new one.
      initialNumToRender={Math.max(FIRST_ROWS, firstNewPlace + 1)}
      keyExtractor={({ token }) => token.asset_name}
      ItemSeparatorComponent={Separator}
      renderItem={({ item: { token, wallet } }) => (
        <View ref={token.asset_name === firstNew ? newRow : undefined}>
          <EarnTokenEntryCardV2 token={token} wallet={wallet} isLockedEarn={isLockedEarn} />
        </View>
      )}
      viewabilityConfig={whole}
      onViewableItemsChanged={follow}
    />
  );
}
