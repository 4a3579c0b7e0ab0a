/*
 * Checks which title the card shows, or that it stays away, for each situation a customer can be
 * in. A situation is spread over three places the card reads: the KYC context, the drafts in
 * storage and the user in the auth store. Each case fills them before it renders.
 */
import { cleanup, render, screen } from '@testing-library/react';
import { KYCContext, type KYCData, type UserDetail, unknownKYC, useAuthBoundStore } from 'packages/auth';
import { K_STORAGE_KYC_IDENTITY_TYPE_DATA, K_STORAGE_KYC_PHONE_NUMBER_DATA } from 'packages/auth/user';
import i18n from 'packages/i18n';
import { defaultKVStore } from 'packages/storage';
import { KYCCard } from './KYCCard';

// The titles below are the English texts. The promise is returned so that the cases wait for the
// language.
beforeAll(() => i18n.changeLanguage('en'));

/**
 * What is left out stays undefined, which for data means something else than null: no answer yet,
 * against nothing sent.
 */
type Situation = {
  data?: KYCData | null;
  status?: string;
  phone?: string;
  identityDraft?: string;
  phoneDraft?: string;
};

const start = 'Verify your identity';
const resume = 'Your verification is waiting';
const rejected = "We couldn't verify your identity";

test.each<[string, Situation, string | undefined]>([
  ['a guest, or before the first answer', {}, undefined],
  ['nothing sent yet', { data: null }, start],
  ['a phone number registered', { data: null, phone: '6281' }, resume],
  ['an identity card chosen', { data: null, identityDraft: 'KTP' }, resume],
  ['only a number typed in', { data: null, phoneDraft: '0812' }, start],
  ['in review', { data: {}, status: 'pending' }, undefined],
  ['approved', { data: {}, status: 'approved' }, undefined],
  ['rejected', { data: {}, status: 'rejected' }, rejected],
  ['rejected, and begun anew', { data: {}, status: 'rejected', identityDraft: 'KTP' }, undefined],
])('%s', (_situation, { data, status = '', phone, identityDraft, phoneDraft }, title) => {
  // Drafts of the case before would otherwise turn a fresh start into a resumed one.
  defaultKVStore.clearAll();
  if (identityDraft) defaultKVStore.set(K_STORAGE_KYC_IDENTITY_TYPE_DATA, identityDraft);
  if (phoneDraft) defaultKVStore.set(K_STORAGE_KYC_PHONE_NUMBER_DATA, phoneDraft);
  // Set in every case, also without a phone number, so that none is left over from the one before.
  useAuthBoundStore.getState().auth.setUser({ email: 'a@b.test', phone_number: phone } as UserDetail);

  render(
    <KYCContext value={{ ...unknownKYC, data, status }}>
      <KYCCard />
    </KYCContext>,
  );
  // getByText throws if the title is missing, so it needs no expect around it.
  if (title) screen.getByText(title);
  else expect(screen.queryByTestId('btn-kyc-card')).toBeNull();
  cleanup();
});
