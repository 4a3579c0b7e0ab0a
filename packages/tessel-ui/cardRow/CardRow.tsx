import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent, type ViewStyle } from 'react-native';
import { Box } from '../Box';
import { useMouseDrag } from './mouseDrag';

export type CardRowHandle = { scrollTo: (index: number) => void };

type Props<Item> = {
  data: Item[];
  keyExtractor: (item: Item, index: number) => string;
  renderItem: (item: Item, index: number) => ReactElement | null;
  cardWidth: number;
  gap?: number;
  /** Room before the first card and after the last. */
  inset?: number;
  /** The card at which the row opens. */
  initialIndex?: number;
  /** The card at the start of the row, each time that it is another. */
  onIndexChange?: (index: number) => void;
  testID?: string;
  ref?: Ref<CardRowHandle>;
};

/** A row of cards that comes to rest at the edge of one, whether it is moved by finger, mouse or key. */
export function CardRow<Item>({
  data,
  keyExtractor,
  renderItem,
  cardWidth,
  gap = 12,
  inset = 16,
  initialIndex = 0,
  onIndexChange,
  testID,
  ref,
}: Props<Item>) {
  const row = useRef<FlatList<Item>>(null);
  const current = useRef(initialIndex);
  const hasStarted = useRef(initialIndex === 0);
  const step = cardWidth + gap;
  useMouseDrag(row, step);
  useImperativeHandle(ref, () => ({
    scrollTo: (index) => row.current?.scrollToOffset({ offset: index * step, animated: true }),
  }));

  /** The list's own start would count the inset as a part of the way. */
  const start = () => {
    if (hasStarted.current) return;
    hasStarted.current = true;
    row.current?.scrollToOffset({ offset: initialIndex * step, animated: false });
  };

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const index = Math.min(data.length - 1, Math.max(0, Math.round(nativeEvent.contentOffset.x / step)));
    if (index === current.current) return;
    current.current = index;
    onIndexChange?.(index);
  };

  return (
    <FlatList
      ref={row}
      testID={testID}
      horizontal
      // Cards that hold nothing to press can be read by keyboard, too.
      tabIndex={0}
      data={data}
      keyExtractor={keyExtractor}
      renderItem={({ item, index }) => (
        <Box width={cardWidth} mr={index < data.length - 1 ? gap : 0}>
          {renderItem(item, index)}
        </Box>
      )}
      getItemLayout={(_, index) => ({ length: step, offset: inset + index * step, index })}
      // Phones go by the interval, browsers by the cards themselves.
      pagingEnabled
      snapToInterval={step}
      decelerationRate="fast"
      disableIntervalMomentum
      bounces={false}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={follow}
      onContentSizeChange={start}
      style={[{ flexGrow: 0 }, { scrollPaddingLeft: inset } as ViewStyle]}
      contentContainerStyle={{ paddingHorizontal: inset }}
    />
  );
}
