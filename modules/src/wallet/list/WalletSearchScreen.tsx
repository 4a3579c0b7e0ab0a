/*
 * Lists the wallets that match what is typed. The header's field follows each keystroke, while a
 * deferred copy of the text both filters the rows and words the empty state, so those two agree
 * with each other.
 */
import { isFound, useQueryWalletBalanceList } from 'modules/coins/public';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { EmptySearchComponent } from 'modules/shared/states/EmptySearchComponent';
import { ScreenContainer, SearchHeader } from 'packages/components';
import { useDeferredValue, useState } from 'react';
import { WalletRows } from './WalletRows';

export default function WalletSearchScreen() {
  const [search, setSearch] = useState('');
  // Typing goes before drawing the rows.
  const searched = useDeferredValue(search);
  // Until data is there the rows get undefined, not an empty list, which keeps "not loaded" apart
  // from "no match".
  const { data, isError } = useQueryWalletBalanceList();
  const goBack = useGoBackOrHome();
  return (
    <ScreenContainer safeAreaBottom={false}>
      <SearchHeader value={search} onChangeText={setSearch} onPressCancel={goBack} />
      <WalletRows
        wallets={data?.filter((wallet) => isFound(wallet, searched))}
        isError={isError}
        empty={<EmptySearchComponent searchValue={searched} />}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
      />
    </ScreenContainer>
  );
}
