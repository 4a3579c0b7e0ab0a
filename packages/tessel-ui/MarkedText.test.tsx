/*
 * Draws one set of marks in two sentences whose numbered tags come in opposite order, and checks
 * both the text and the link.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { MarkedText } from '.';

test('each language puts the marked words where they belong, and a link keeps its press', () => {
  const open = jest.fn();
  const page = (defaults: string) => (
    <MarkedText defaults={defaults} values={{ app: 'Dovra' }} marks={['strong', open]} />
  );
  const { container, rerender } = render(page('I accept the <1>terms</1> of <0>{{app}}</0>.'));
  expect(container.textContent).toBe('I accept the terms of Dovra.');
  fireEvent.click(screen.getByRole('link', { name: 'terms' }));
  rerender(page('<0>{{app}}</0> punya <1>ketentuan</1>.'));
  expect(container.textContent).toBe('Dovra punya ketentuan.');
  // `<1>` picks the second mark, a function, hence a link. Enter here and the earlier click make
  // two calls.
  fireEvent.keyDown(screen.getByRole('link', { name: 'ketentuan' }), { key: 'Enter' });
  expect(open).toHaveBeenCalledTimes(2);
});
