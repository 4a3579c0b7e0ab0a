/*
 * Gives a screen the referrer code on record and a function that opens the sheet to match. A guest
 * is sent to the auth blocker; a customer waits for the referrer answer and then sees either the
 * recorded code or the input sheet. A code found by the input sheet goes on to a confirmation
 * sheet, whose save invalidates the same query, so `code` follows.
 */
import { showAuthBlocker } from 'modules/identity/public';
import { useAuth } from 'packages/auth';
import i18n from 'packages/i18n';
import { useAsk } from 'packages/network';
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
  const ask = useAsk(referrer, () => i18n.t('referral.friend_code.unknown.snackbar'));
  const open = async () => {
    if (!isLoggedIn) return showAuthBlocker();
    // Nobody is asked for a code that may be on record.
    const known = await ask();
    // No answer opens nothing, whereas an answer with an empty payload goes on to the input sheet.
    if (!known) return;
    const onRecord = known.data.payload?.referrer_code;
    await BottomSheetService.show({
      renderContent: ({ close }) =>
        onRecord ? (
          <ReferralV2BottomSheetConfirmation close={close} referrerCode={onRecord} />
        ) : (
          <InputReferrerCodeBottomSheet onSubmit={confirm} />
        ),
    });
  };
  return { code, open };
}
