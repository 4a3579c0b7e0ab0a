import { showAuthBlocker } from 'modules/identity/public';
import { useAuth } from 'packages/auth';
import { BottomSheetService } from 'packages/tessel-ui';
import { InputReferrerCodeBottomSheet } from '../referrer/InputReferrerCodeBottomSheet';
import { useQueryReferralV2Referrer } from '../referrer/queries';
import { ReferralV2BottomSheetConfirmation } from '../referrer/ReferralV2BottomSheetConfirmation';

const confirm = (code: string) =>
  void BottomSheetService.show({
    renderContent: ({ close }) => <ReferralV2BottomSheetConfirmation close={close} code={code} />,
  });

/** Who invited the customer: the code on record, or the sheets that take one. */
export function useFriendCode() {
  const { isLoggedIn } = useAuth();
  const referrer = useQueryReferralV2Referrer();
  const code = referrer.data?.data.payload?.referrer_code;
  const open = () => {
    if (!isLoggedIn) return showAuthBlocker();
    // Nobody is asked for a code that may be on record.
    if (!referrer.data) return void referrer.refetch();
    void BottomSheetService.show({
      renderContent: ({ close }) =>
        code ? (
          <ReferralV2BottomSheetConfirmation close={close} referrerCode={code} />
        ) : (
          <InputReferrerCodeBottomSheet onSubmit={confirm} />
        ),
    });
  };
  return { code, open, isKnown: !isLoggedIn || referrer.data !== undefined };
}
