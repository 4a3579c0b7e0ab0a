import { act, fireEvent, render, screen } from '@testing-library/react';
import { format, unformat } from './digits';
import { LabelValue } from './LabelValue';

test.each([
  [undefined, '0', '0'],
  [null, '0', '0'],
  ['', '0', '0'],
  ['Rp', '0', '0'],
  ['Rp 1.500.000', '1500000', '1.500.000'],
  ['12,50', '1250', '1.250'],
  ['-300', '300', '300'],
  ['007', '007', '7'],
  [12.5, '125', '125'],
  ['1234567890123456789012345', '1234567890123456789012345', '1.234.567.890.123.456.789.012.345'],
])('%s is kept as %s and shown as %s', (typed, plain, shown) => {
  expect([unformat(typed), format(typed), format(shown)]).toEqual([plain, shown, shown]);
});

test('a shortened value is copied whole', async () => {
  const copied: string[] = [];
  const clipboard = { writeText: async (text: string) => void copied.push(text) };
  Object.defineProperty(navigator, 'clipboard', { value: clipboard, configurable: true });
  const id = '0x52ab88f1c3d94e6fa0b7c1d2e3f4a5b691fe';
  const { rerender } = render(<LabelValue label="ID" value={id} isAbleToCopyValue />);
  await act(async () => fireEvent.click(screen.getByText('0x52ab...91fe')));
  rerender(<LabelValue label="ID" value={id} isAbleToCopyValue copyValue={(value) => `https://scan.test/${value}`} />);
  await act(async () => fireEvent.click(screen.getByText('0x52ab...91fe')));
  expect(copied).toEqual([id, `https://scan.test/${id}`]);
});
