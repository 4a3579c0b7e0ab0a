/*
 * Draws the sheet for entering a referral code and two forms of its confirmation straight into a
 * page, without opening them as sheets. They render inside the shared query client provider, and
 * their callbacks do nothing.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { InputReferrerCodeBottomSheet } from 'modules/referral/referrer/InputReferrerCodeBottomSheet';
import { ReferralV2BottomSheetConfirmation } from 'modules/referral/referrer/ReferralV2BottomSheetConfirmation';
import { queryClient } from 'packages/network/query/queryClient';
import { Group, Page, say } from './parts';

const nothing = () => {};

/** What the sheets of friends' codes hold. */
export default function Referral() {
  // The two confirmations differ only in the prop that carries the same name: code for one still
  // to be confirmed, referrerCode for one already recorded.
  return (
    <QueryClientProvider client={queryClient}>
      <Page>
        <Group title={say('Enter a code', 'Masukkan kode')}>
          <InputReferrerCodeBottomSheet onSubmit={nothing} />
        </Group>
        <Group title={say('Confirm it', 'Konfirmasi')}>
          <ReferralV2BottomSheetConfirmation close={nothing} code="@budi" />
        </Group>
        <Group title={say('On record already', 'Sudah tercatat')}>
          <ReferralV2BottomSheetConfirmation close={nothing} referrerCode="@budi" />
        </Group>
      </Page>
    </QueryClientProvider>
  );
}
