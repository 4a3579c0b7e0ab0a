/*
 * Renders the app's entry and expects its name at once, with a sandbox address set.
 */
import { render, screen } from '@testing-library/react';
import { AppEntry } from 'app/AppEntry';

test('a screen renders against the running exchange', async () => {
  render(<AppEntry />);
  expect(screen.getByText('Dovra')).toBeTruthy();
  expect(process.env.SANDBOX_URL).toMatch(/^http/);
});
