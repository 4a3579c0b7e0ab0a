/*
 * Ties a row of cards to its page dots. The row reports the index it has reached, which becomes
 * the active dot; a press on a dot only scrolls the row through its handle.
 */
import { Box } from 'packages/tessel-ui';
import { CardRow, type CardRowHandle } from 'packages/tessel-ui/cardRow/CardRow';
import { type ComponentProps, useRef, useState } from 'react';
import { PageIndicatorDots } from '../controls/PageIndicatorDots';

type Props<Item> = Omit<ComponentProps<typeof CardRow<Item>>, 'ref'>;

/** Cards side by side, with dots that tell which one is in view and lead to the others. */
export function CardsWithDots<Item>({ onIndexChange, ...props }: Props<Item>) {
  const { length } = props.data;
  // Can outlast its card: at page 4, with the data cut to three cards, the dots get 2.
  const [page, setPage] = useState(0);
  const row = useRef<CardRowHandle>(null);
  return (
    <Box gap="s">
      <CardRow
        ref={row}
        {...props}
        onIndexChange={(index) => {
          setPage(index);
          onIndexChange?.(index);
        }}
      />
      {length > 1 && (
        <Box alignItems="center">
          <PageIndicatorDots
            totalPage={length}
            activePage={Math.min(page, length - 1)}
            onClickPage={(index) => row.current?.scrollTo(index)}
          />
        </Box>
      )}
    </Box>
  );
}
