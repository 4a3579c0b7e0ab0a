import type { SavedList } from 'modules/shared/savedList/savedList';
import { useListEditor } from 'modules/shared/savedList/useListEditor';
import { LoadingCircle } from 'packages/components/loaders';
import { Section } from 'packages/components/states/Section';
import { combineQueries } from 'packages/network';
import { Box } from 'packages/tessel-ui';
import type { ComponentProps } from 'react';
import { SortableWallets } from './SortableWallets';

type Texts = 'title' | 'description' | 'addableCurrenciesTitle' | 'searchResultDescription';

type Props = Pick<ComponentProps<typeof SortableWallets>, Texts> & {
  saved: SavedList;
  save: (currencies: string[]) => void;
  /** Whether the customer may leave it at this; tells them if not. */
  canBe?: (currencies: string[]) => boolean;
};

/** Changes a list of currencies that the exchange keeps for the customer. Nothing can be changed before it is there. */
export function WalletListEditor({ saved, save, canBe = () => true, ...texts }: Props) {
  const { list, edit } = useListEditor(saved, save);
  return (
    <Section
      isWide
      // Also an empty list can be added to.
      of={combineQueries([list], (currencies) => ({ currencies }))}
      loading={
        <Box flex={1} alignItems="center" justifyContent="center">
          <LoadingCircle />
        </Box>
      }
    >
      {({ currencies }) => (
        <SortableWallets
          {...texts}
          draggableCurrencies={currencies}
          onAddCurrency={(added) => edit([...currencies, added])}
          onRemoveCurrency={(removed) => {
            const rest = currencies.filter((code) => code !== removed);
            if (canBe(rest)) edit(rest);
          }}
          onReorderCurrencies={edit}
        />
      )}
    </Section>
  );
}
