import { LoadingCircle } from 'packages/components/loaders';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import type { QueryState } from 'packages/network';
import { Box, SearchBar, Text } from 'packages/tessel-ui';
import { ReorderableRows } from 'packages/tessel-ui/reorder/ReorderableRows';
import { type ReactElement, type ReactNode, useCallback, useDeferredValue, useMemo, useState } from 'react';
import type { FlatList } from 'react-native';
import { useAnimatedRef } from 'react-native-reanimated';

export type SortableRow = {
  id: string;
  /** What its button does. */
  buttonType: 'add' | 'remove';
  /** Shows the handle by which it can be moved. */
  canMove: boolean;
};

type Props = {
  /** The customer's own entries, in their order. */
  ids: string[];
  onReorder: (ids: string[]) => void;
  /** All that can be on the list. */
  candidates: QueryState<string[]>;
  isFound: (id: string, search: string) => boolean;
  /** Keeps its identity while its rows look the same. */
  renderRow: (row: SortableRow) => ReactElement;
  placeholder: string;
  /** Above the customer's own entries, and a line below it. */
  title: string;
  description: string;
  /** Above those that can be added. */
  addableTitle: string;
  /** Above what a search has found, and in place of it. */
  foundText: string;
  renderNothingFound: (search: string) => ReactNode;
  /** How many of those that can be added come at a time. */
  pageSize?: number;
};

/** A list that the customer adds to, takes from and puts in order. Its owner keeps it. */
export function SortableList({
  ids: own,
  onReorder,
  candidates,
  isFound,
  renderRow,
  placeholder,
  title,
  description,
  addableTitle,
  foundText,
  renderNothingFound,
  pageSize = 10,
}: Props) {
  const list = useAnimatedRef<FlatList<string>>();
  const [search, setSearch] = useState('');
  // Typing goes before drawing the rows.
  const searched = useDeferredValue(search).trim();
  const [shown, setShown] = useState(pageSize);
  const known = candidates.data;
  const rows = useMemo(() => {
    if (searched) return known?.filter((id) => isFound(id, searched)) ?? [];
    return known?.filter((id) => !own.includes(id)).slice(0, shown) ?? [];
  }, [known, searched, isFound, own, shown]);
  const renderOwn = useCallback((id: string) => renderRow({ id, buttonType: 'remove', canMove: true }), [renderRow]);
  return (
    <>
      <Box px="m" py="s">
        <SearchBar value={search} onChangeText={setSearch} placeholder={placeholder} />
      </Box>
      <StyledFlatList
        ref={list}
        data={rows}
        keyExtractor={idOf}
        renderItem={({ item: id }) =>
          renderRow({ id, buttonType: own.includes(id) ? 'remove' : 'add', canMove: false })
        }
        ListHeaderComponent={
          searched ? (
            rows.length > 0 ? (
              <Heading description={foundText} />
            ) : undefined
          ) : (
            <>
              {own.length > 0 && <Heading title={title} description={description} />}
              <ReorderableRows ids={own} renderRow={renderOwn} onReorder={onReorder} scrollableRef={list} />
              {rows.length > 0 && <Heading title={addableTitle} />}
            </>
          )
        }
        ListEmptyComponent={
          <Section of={candidates} isWide loading={<LoadingCircle />}>
            {() => searched && renderNothingFound(searched)}
          </Section>
        }
        onEndReached={() => setShown((before) => before + pageSize)}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
      />
    </>
  );
}

const idOf = (id: string) => id;

export const Heading = ({ title, description }: { title?: string; description?: string }) => (
  <Box px="m" pt="m" pb="xs">
    {title ? (
      <Text variant="h3" fontFamily="NeueHaasDisplay-Mediu" accessibilityRole="header">
        {title}
      </Text>
    ) : null}
    {description ? (
      <Text variant="label12" color="inkTertiary">
        {description}
      </Text>
    ) : null}
  </Box>
);
