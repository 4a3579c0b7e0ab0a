import { useTranslation } from 'packages/i18n';
import { type ReactElement, useCallback } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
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
  /** What a row is called, where its id says nothing. */
  nameOf?: (id: string) => string;
  /** The row trades places with the one that it is dropped on; otherwise those between them move up. */
  isTrading?: boolean;
};

const idOf = (id: string) => id;

/**
 * Rows that a finger or a mouse takes by the handle and puts elsewhere; from there keys and screen readers move them, too.
 * Everywhere else they scroll with their page.
 */
export function ReorderableRows({ ids, renderRow, onReorder, scrollableRef, nameOf = idOf, isTrading = false }: Props) {
  const renderItem = useCallback(
    ({ item }: { item: string }) => {
      const move = (step: number) => {
        const place = ids.indexOf(item);
        const other = ids[place + step];
        if (other !== undefined) onReorder(ids.with(place, other).with(place + step, item));
      };
      return (
        <Box>
          {renderRow(item)}
          <Sortable.Handle style={styles.handle}>
            <Grip name={nameOf(item)} onMove={move} />
          </Sortable.Handle>
        </Box>
      );
    },
    [ids, renderRow, onReorder, nameOf],
  );
  return (
    <Sortable.Grid
      data={ids}
      keyExtractor={idOf}
      renderItem={renderItem}
      onDragEnd={({ data }) => onReorder(data)}
      strategy={isTrading ? 'swap' : 'insert'}
      customHandle
      dragActivationDelay={0}
      overDrag="vertical"
      activeItemScale={1.02}
      inactiveItemOpacity={1}
      scrollableRef={scrollableRef}
    />
  );
}

const steps: Record<string, number | undefined> = { ArrowUp: -1, ArrowDown: 1, up: -1, down: 1 };

function Grip({ name, onMove }: { name: string; onMove: (step: number) => void }) {
  const { t } = useTranslation();
  const onKeyDown: ViewProps['onKeyDown'] = (event) => {
    const step = steps[event.nativeEvent.key];
    if (!step) return;
    event.preventDefault();
    onMove(step);
  };
  return (
    <View
      style={styles.grip}
      accessible
      role="button"
      tabIndex={0}
      accessibilityLabel={t('reorder.row.label', { name })}
      accessibilityActions={[
        { name: 'up', label: t('reorder.up.label') },
        { name: 'down', label: t('reorder.down.label') },
      ]}
      onAccessibilityAction={({ nativeEvent }) => onMove(steps[nativeEvent.actionName] ?? 0)}
      onKeyDown={onKeyDown}
    />
  );
}

const styles = StyleSheet.create({
  handle: { position: 'absolute', top: 0, bottom: 0, right: 0, width: 64 },
  grip: { flex: 1 },
});
