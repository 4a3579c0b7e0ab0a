/*
 * Gathers identity, verification, theme and username prompts on one page. It first puts a sample
 * user into the shared auth store, then renders the prompts inside a query client provider. Some
 * contents are drawn straight into the page, while others open from buttons through prompt
 * functions or the bottom sheet service.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { AuthBlockerBottomSheet } from 'modules/identity/guard/AuthBlockerBottomSheet';
import { KYCEmailVerificationBottomSheet } from 'modules/identity/guard/KYCEmailVerificationBottomSheet';
import NeedKycApprovedBottomSheetContent from 'modules/identity/guard/NeedKycApprovedBottomSheetContent';
import { showKYCPending, showKYCRejected, showVerifyID } from 'modules/identity/guard/prompts';
import BottomSheetReVerification from 'modules/identity/reverification/BottomSheetReVerification';
import { DarkModeBottomSheetContent } from 'modules/shared/theme/DarkModeBottomSheetContent';
import { KYCCard } from 'modules/user/setting/menu/KYCCard';
import { KYCRenewalEntryPoint } from 'modules/user/setting/menu/KYCRenewalEntryPoint';
import { KYCContext, unknownKYC, useAuthBoundStore } from 'packages/auth';
import { queryClient } from 'packages/network/query/queryClient';
import { BottomSheetService, Button } from 'packages/tessel-ui';
import { CreateDovraUsernameBottomSheet } from 'packages/username/create/CreateDovraUsernameBottomSheet';
import { Group, Page, say } from './parts';

/**
 * Stands for the close, cancel, redirect and submit callbacks of contents drawn in place, so using
 * them leaves the page as it is.
 */
const nothing = () => {};

/** What the settings show only to customers in a certain situation. */
export default function Offers() {
  // Runs during each render, before the children render, so they find this user and its renewal
  // rule in the store. Going through getState avoids subscribing this component to the store it
  // writes to. The store is shared and nothing here restores the earlier user, so the sample user
  // remains after the page is left.
  useAuthBoundStore.getState().auth.setUser({
    id: '1',
    user_id: '1',
    email: 'sari@dovra.test',
    email_verified: true,
    kyc_data: { additional_rule: { renewal_rule: { scopes: ['ktp'] } } },
  });
  // One text serves the rejected prompt, the approval contents and the re-verification sheets. The
  // angle brackets are part of the string and mark a phrase inside it; JSX does not parse them as
  // a tag.
  const reason = say('The photo <of your KTP> is blurred.', 'Foto <KTP kamu> buram.');
  // Both contexts spread unknownKYC first, so data and status override its values while the other
  // fields stay. The first card gets null data, the second an empty object with a rejected status.
  // In the re-verification list, "as const" keeps the statuses as literal types instead of
  // widening them to string. The theme sheet receives everything the service hands to its
  // renderer.
  return (
    <QueryClientProvider client={queryClient}>
      <Page>
        <Group title={say('Identity', 'Identitas')}>
          <KYCRenewalEntryPoint />
          <KYCContext value={{ ...unknownKYC, data: null, status: '' }}>
            <KYCCard />
          </KYCContext>
          <KYCContext value={{ ...unknownKYC, data: {}, status: 'rejected' }}>
            <KYCCard />
          </KYCContext>
          <Button variant="secondary" onPress={showVerifyID}>
            {say('Not verified', 'Belum diverifikasi')}
          </Button>
          <Button variant="secondary" onPress={showKYCPending}>
            {say('In review', 'Sedang dicek')}
          </Button>
          <Button variant="secondary" onPress={() => showKYCRejected(reason)}>
            {say('Rejected', 'Ditolak')}
          </Button>
        </Group>
        <Group title={say('What is missing until money moves', 'Yang kurang sebelum uang bergerak')}>
          <AuthBlockerBottomSheet close={nothing} />
          <KYCEmailVerificationBottomSheet onClose={nothing} onRedirect={nothing} />
          {[undefined, 'pending', 'rejected'].map((status) => (
            <NeedKycApprovedBottomSheetContent key={status} close={nothing} status={status} statusReason={reason} />
          ))}
        </Group>
        <Group title={say('Verify once more', 'Verifikasi sekali lagi')}>
          {(['need_update', 'waiting_approval', 'rejected'] as const).map((status) => (
            <BottomSheetReVerification
              key={status}
              close={nothing}
              context="trading"
              dueDateString="5 March 2027"
              isPastDueDate={false}
              rejectReason={reason}
              status={status}
            />
          ))}
        </Group>
        <Group title={say('Theme at night', 'Tema di malam hari')}>
          <Button
            variant="secondary"
            onPress={() =>
              void BottomSheetService.show({ renderContent: (sheet) => <DarkModeBottomSheetContent {...sheet} /> })
            }
          >
            {say('Open', 'Buka')}
          </Button>
        </Group>
        <Group title="Username">
          <CreateDovraUsernameBottomSheet username="sari" onCancel={nothing} onSubmit={nothing} />
        </Group>
      </Page>
    </QueryClientProvider>
  );
}
