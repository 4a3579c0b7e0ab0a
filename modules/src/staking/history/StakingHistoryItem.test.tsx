/*
 * Renders the history row for an unstake in six states and compares its whole text content, which
 * is the title, the state and the amount run together without spaces. Each case overrides fields
 * of one pending unstake.
 */
import { render } from '@testing-library/react';
import i18n from 'packages/i18n';
import type { StakingTransaction } from '../api';
import { StakingHistoryItem } from './StakingHistoryItem';

const HOUR = 3_600_000;
/**
 * The extra minute keeps the whole units steady while the test runs: 77 hours and a minute still
 * hold 3 full days a moment later, where exactly 77 hours would already have dropped below 77.
 */
const inHours = (hours: number) => ({
  unstake_metadata: { end_unstake_date: new Date(Date.now() + hours * HOUR + 60_000).toISOString() },
});

test.each<[string, Partial<StakingTransaction>, string]>([
  ['with 3 days and 5 hours to go', { status: 'pending', ...inHours(77) }, '3 days leftDVQ 5,25'],
  ['with less than a day to go', { status: 'pending', ...inHours(20) }, '20 hours leftDVQ 5,25'],
  ['that is late', { status: 'pending', ...inHours(-2) }, 'ProcessingDVQ 5,25'],
  ['whose end nobody knows', { status: 'pending' }, 'ProcessingDVQ 5,25'],
  ['that was called off', { status: 'canceled' }, 'Canceled, 5 Aug 2026, 14:05DVQ 5,25'],
  ['that is over', { status: 'success' }, 'Successful, 5 Aug 2026, 14:05- DVQ 5,25'],
])('an unstake %s says so', async (_, fields, text) => {
  await i18n.changeLanguage('en');
  const date = new Date(2026, 7, 5, 14, 5).toISOString();
  const unstake: StakingTransaction = { transaction_id: '1', type: 'unstake', amount: '5.25', status: 'pending', date };
  const { container } = render(<StakingHistoryItem currencyGroup="DVQ" data={{ ...unstake, ...fields }} />);
  expect(container.textContent).toBe(`Unstake (DVQ)${text}`);
});
