/*
 * Checks which card cardOf picks, with one row for each possible answer. A row overrides some
 * fields of a verified customer, and rows that change several of them also pin the order of the
 * checks.
 */
import { cardOf } from './cardOf';

/**
 * Leads to 'value' when nothing is overridden, as the last row shows.
 */
const verified = {
  isLoggedIn: true,
  isEmailVerified: true,
  isLoading: false,
  isIdentityUnknown: false,
  status: 'approved',
  isNew: false,
};

// The loading row also has an unproved address, so it would fail if the email check moved before
// the loading check.
test.each([
  ['a guest, whatever the app remembers', { isLoggedIn: false, isLoading: true }, 'guest'],
  ['somebody whose state is on its way', { isLoading: true, isEmailVerified: false }, 'loading'],
  ['an address that is not proved', { isEmailVerified: false, status: '' }, 'email'],
  ['no answer about the identity', { isIdentityUnknown: true, status: '' }, 'failed'],
  ['no verification yet', { status: '' }, 'verify'],
  ['a verification under review', { status: 'pending', isNew: true }, 'pending'],
  ['a rejected verification', { status: 'rejected' }, 'rejected'],
  ['a verified customer without a transaction', { isNew: true }, 'deposit'],
  ['everybody else', {}, 'value'],
])('the first card for %s', (_name, state, card) => {
  expect(cardOf({ ...verified, ...state })).toBe(card);
});
