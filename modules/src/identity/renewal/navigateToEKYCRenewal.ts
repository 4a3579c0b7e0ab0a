import type { KYCData } from 'packages/auth';
import {
  K_STORAGE_KYC_IDENTITY_FORM_DATA,
  K_STORAGE_KYC_IDENTITY_FORM_HAS_SUBMITTED,
  K_STORAGE_KYC_IDENTITY_TYPE_DATA,
} from 'packages/auth/user';
import { navigationService } from 'packages/navigation';
import { defaultKVStore, encryptedKVStore } from 'packages/storage';
import { BottomSheetService } from 'packages/tessel-ui';
import { readBirthDate } from '../birthDate';
import { K_KYC_RENEWAL_SCOPE_KTP, type RenewalRule } from './renewalRule';

/** What the exchange knows already, for the customer to correct. */
const draftOf = (identity: KYCData) =>
  JSON.stringify({ ...identity, dob: readBirthDate(identity.dob), fullname: identity.full_name });

/** Opens the first step of what the exchange wants to be renewed. */
export async function navigateToEKYCRenewal({ scopes, identity }: RenewalRule): Promise<void> {
  defaultKVStore.delete(K_STORAGE_KYC_IDENTITY_FORM_HAS_SUBMITTED);
  if (identity && !encryptedKVStore.contains(K_STORAGE_KYC_IDENTITY_FORM_DATA)) {
    encryptedKVStore.set(K_STORAGE_KYC_IDENTITY_FORM_DATA, draftOf(identity));
  }
  // Whoever was verified by a passport has no card.
  const isPassport = identity?.id_type?.toLowerCase() === 'passport';
  defaultKVStore.set(K_STORAGE_KYC_IDENTITY_TYPE_DATA, isPassport ? 'Passport' : 'KTP');

  const sheet = await BottomSheetService.getBottomSheet();
  if (sheet.state.isVisible) void sheet.handleCancel();
  if (scopes.includes(K_KYC_RENEWAL_SCOPE_KTP) && !isPassport)
    void navigationService.navigate('EKYCKTPReuploadIntroScreen');
  else void navigationService.navigate('EKYCIdentityScreen', { renewalScopes: scopes });
}
