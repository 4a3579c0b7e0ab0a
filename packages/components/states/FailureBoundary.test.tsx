/*
 * Checks both ways out of a failed `FailureBoundary`: a press on retry, and new data in `of`.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { FailureBoundary } from './FailureBoundary';
import { Section } from './Section';

/**
 * Read by `Shell` at each render. Changing it draws nothing by itself, so the failure stays until
 * the retry.
 */
let isBroken = true;

function Shell() {
  if (isBroken) throw new Error('widgetprops.map is not a function');
  return 'Home';
}

beforeEach(() => {
  // React logs errors even when a boundary catches them; this keeps the expected ones out of the
  // output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

test('whatever fails, the customer reads something and can try again', async () => {
  render(
    <FailureBoundary failed={(retry) => <Text onPress={retry}>Try again</Text>}>
      <Shell />
    </FailureBoundary>,
  );
  isBroken = false;
  fireEvent.click(screen.getByText('Try again'));
  screen.getByText('Home');
});

test("a section that can't be drawn fails alone, until there is something new to draw", () => {
  const page = (orders: { fills?: string[] }) => (
    <>
      <Text>Balance</Text>
      <Section of={{ data: orders, isError: false }} failed={() => <Text>No orders to show</Text>}>
        {({ fills }) => <Text>{fills!.join()}</Text>}
      </Section>
    </>
  );
  // Without `fills` the `join` throws while drawing, and only the section gives way to its failed
  // text.
  const { rerender } = render(page({}));
  screen.getByText('Balance');
  screen.getByText('No orders to show');
  // A different `data` object makes the boundary try again, with no press.
  rerender(page({ fills: ['filled'] }));
  screen.getByText('filled');
});
