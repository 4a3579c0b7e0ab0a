/*
 * Renders the card under a made-up KYC context for each situation and checks its text, above all
 * that the call to verify appears for a rejected or unbegun identity and for no other row.
 */
import { cleanup, render, screen } from '@testing-library/react';
import { KYCContext, type KYCData, unknownKYC } from 'packages/auth';
import i18n from 'packages/i18n';
import { VerificationInfoCard } from './VerificationInfoCard';

// The expected texts are English.
beforeAll(() => i18n.changeLanguage('en'));

const verify = 'Verify identity';

// `undefined` data means not known, `null` means known to be none.
test.each<[string, KYCData | null | undefined, string, string | undefined]>([
  ['not known yet', undefined, '', undefined],
  ['not to be had', undefined, 'failed', 'Try again'],
  ['approved', {}, 'approved', 'Identity verified'],
  ['in review', {}, 'pending', "We're checking your identity"],
  ['rejected', {}, 'rejected', verify],
  ['not begun', null, '', verify],
])('an identity %s', (_situation, data, status, text) => {
  render(
    <KYCContext value={{ ...unknownKYC, data, status, isError: status === 'failed' }}>
      <VerificationInfoCard />
    </KYCContext>,
  );
  if (text) screen.getByText(text);
  // Nobody who may be verified is told to verify.
  expect(screen.queryByText(verify) !== null).toBe(text === verify);
  cleanup();
});
