/*
 * Checks through a fake clipboard that a tap on a shortened value copies the full one, or what
 * copyValue makes of it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { LabelValue } from './LabelValue';

test('a shortened value is copied whole', async () => {
  const copied: string[] = [];
  const clipboard = { writeText: async (text: string) => void copied.push(text) };
  // Configurable, so that the property can be defined again later.
  Object.defineProperty(navigator, 'clipboard', { value: clipboard, configurable: true });
  const id = '0x52ab88f1c3d94e6fa0b7c1d2e3f4a5b691fe';
  const { rerender } = render(<LabelValue label="ID" value={id} isAbleToCopyValue />);
  // The async act lets the promises started by the tap settle before the copies are compared.
  await act(async () => fireEvent.click(screen.getByText('0x52ab...91fe')));
  rerender(<LabelValue label="ID" value={id} isAbleToCopyValue copyValue={(value) => `https://scan.test/${value}`} />);
  await act(async () => fireEvent.click(screen.getByText('0x52ab...91fe')));
  expect(copied).toEqual([id, `https://scan.test/${id}`]);
});
