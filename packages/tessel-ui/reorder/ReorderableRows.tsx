import { type ReactElement, useCallback } from 'react';
import { StyleSheet } from 'react-native';
import type { AnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';
import { Box } from '../Box';

type Props = {
  /** One for each row, in their order. */
  ids: string[];
  /** Leaves the room at its right end, where a `Cell` draws its handle. */
  renderRow: (id: string) => ReactElement | null;
  /** After a row was dropped, with all in their new order. */
  onReorder: (ids: string[]) => void;
  /** The list around them: it follows a row that is dragged to its edge. */
  // biome-ignore lint/suspicious/noExplicitAny: any component that scrolls
  scrollableRef?: AnimatedRef<any>;
};

const idOf = (id: string) => id;

/** Rows that a finger or a mouse takes by the handle and puts elsewhere. Everywhere else they scroll with their page. */
export function ReorderableRows({ ids, renderRow, onReorder, scrollableRef }: Props) {
  const renderItem = useCallback(
    ({ item }: { item: string }) => (
      <Box>
        {renderRow(item)}
        <Sortable.Handle style={styles.handle} />
      </Box>
    ),
    [renderRow],
  );
  return (
    <Sortable.Grid
      data={ids}
      keyExtractor={idOf}
      renderItem={renderItem}
      onDragEnd={({ data }) => onReorder(data)}
      customHandle
      dragActivationDelay={0}
      overDrag="vertical"
      activeItemScale={1.02}
      inactiveItemOpacity={1}
      scrollableRef={scrollableRef}
    />
  );
}

const styles = StyleSheet.create({ handle: { position: 'absolute', top: 0, bottom: 0, right: 0, width: 64 } });
