/*
 * Checks that a component out of view keeps its state and its effects, but is drawn again only on
 * its return.
 */
import { act, render, screen } from '@testing-library/react';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { DrawnInView } from '.';

/**
 * The mounted component puts its own listener here and its cleanup takes it away, so news would be
 * missing from the heard list if hiding the page ended its effects.
 */
let tell = (_price: number) => {};
let drawn = 0;
const heard: number[] = [];

function Prices() {
  const [price, setPrice] = useState(1);
  // Chosen once per mount: the same number at the end shows that the page was kept, not built
  // anew.
  const [typed] = useState(() => Math.random());
  useEffect(() => {
    tell = (next) => {
      heard.push(next);
      setPrice(next);
    };
    return () => {
      tell = () => {};
    };
  }, []);
  drawn += 1;
  return <Text>{`${price} ${typed}`}</Text>;
}

const page = (isInView: boolean) => (
  <DrawnInView isInView={isInView}>
    <Prices />
  </DrawnInView>
);

test('a page out of view hears the news, isn’t drawn for it, and shows it when it is back', async () => {
  const { rerender } = render(page(true));
  const typed = screen.getByText(/^1 /).textContent!.split(' ')[1];
  rerender(page(false));
  const before = drawn;
  for (const price of [2, 3, 4]) act(() => tell(price));
  expect({ heard, redrawn: drawn - before }).toEqual({ heard: [2, 3, 4], redrawn: 0 });
  rerender(page(true));
  expect((await screen.findByText(/^4 /)).textContent).toBe(`4 ${typed}`);
});
