import { useTranslation } from 'packages/i18n';
import { type ReactElement, useCallback, useRef } from 'react';
import { type PressableProps, View, type ViewProps } from 'react-native';
import type { AnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';

/** So long a finger rests on a cell before that moves: until then it scrolls the page. */
const REST_MS = 200;

type ControlProps = Pick<PressableProps, 'onPress' | 'onPressIn' | 'accessibilityActions' | 'onAccessibilityAction'>;

type Props = {
  /** One for each cell, in their order. */
  ids: string[];
  columns: number;
  /** `asControl` makes the props of the button that a cell is: it moves by a screen reader, and its drop is no press. */
  renderCell: (id: string, asControl: (onPress: () => void) => ControlProps) => ReactElement | null;
  isMovable: boolean;
  /** Pressed on a cell that can't be moved yet: the menu key is what keyboards have for a long press. */
  onMenuKey: () => void;
  /** After a cell was dropped, with all in their new order. */
  onReorder: (ids: string[]) => void;
  /** The page around them: it follows a cell that is dragged to its edge. */
  // biome-ignore lint/suspicious/noExplicitAny: any component that scrolls
  scrollableRef?: AnimatedRef<any>;
};

const idOf = (id: string) => id;

/** Cells that a finger, a mouse, the arrow keys or a screen reader put elsewhere. */
export function ReorderableGrid({ ids, columns, renderCell, isMovable, onMenuKey, onReorder, scrollableRef }: Props) {
  const { t } = useTranslation();
  const isMoved = useRef(false);
  const renderItem = useCallback(
    ({ item }: { item: string }) => {
      const steps: Record<string, number | undefined> = {
        ArrowLeft: -1,
        ArrowRight: 1,
        ArrowUp: -columns,
        ArrowDown: columns,
      };
      const move = (key: string) => {
        const place = ids.indexOf(item);
        const next = place + (steps[key] ?? 0);
        if (next === place || ids[next] === undefined) return;
        const others = ids.filter((id) => id !== item);
        onReorder([...others.slice(0, next), item, ...others.slice(next)]);
      };
      const asControl = (onPress: () => void): ControlProps => ({
        onPressIn: () => {
          isMoved.current = false;
        },
        onPress: () => {
          if (!isMoved.current) onPress();
        },
        ...(isMovable && {
          accessibilityActions: [
            { name: 'ArrowLeft', label: t('reorder.earlier.label') },
            { name: 'ArrowRight', label: t('reorder.later.label') },
          ],
          onAccessibilityAction: ({ nativeEvent }) => move(nativeEvent.actionName),
        }),
      });
      const onKeyDown: ViewProps['onKeyDown'] = (event) => {
        const { key } = event.nativeEvent;
        if (isMovable ? !steps[key] : key !== 'ContextMenu') return;
        event.preventDefault();
        if (isMovable) move(key);
        else onMenuKey();
      };
      return <View onKeyDown={onKeyDown}>{renderCell(item, asControl)}</View>;
    },
    [ids, columns, renderCell, isMovable, onMenuKey, onReorder, t],
  );
  return (
    <Sortable.Grid
      data={ids}
      columns={columns}
      keyExtractor={idOf}
      renderItem={renderItem}
      onDragStart={() => {
        isMoved.current = true;
      }}
      onDragEnd={({ data }) => onReorder(data)}
      sortEnabled={isMovable}
      dragActivationDelay={REST_MS}
      activeItemScale={1.05}
      inactiveItemOpacity={1}
      scrollableRef={scrollableRef}
    />
  );
}
