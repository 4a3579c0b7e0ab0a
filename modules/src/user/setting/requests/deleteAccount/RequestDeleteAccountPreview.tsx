/*
 * Shows the finished deletion letter with the selfie beneath it and hands both the address and the
 * letter to the caller on a swipe. The reason comes from the form that the earlier steps filled,
 * the name and email from the signed-in user. The letter is built once as HTML: `readHtml` turns
 * that string into runs for the screen, and the very same string goes to `onSubmit`, so what is
 * read is what is sent.
 */
import { SwipeableButton } from 'modules/shared/controls/SwipeableButton';
import { useFormContext } from 'modules/shared/form/form';
import { useAuth } from 'packages/auth';
import { useTranslation } from 'packages/i18n';
import { Box, Image, Text } from 'packages/tessel-ui';
import { useMemo } from 'react';
import { readHtml } from '../letterHtml';
import { requestDeleteAccountDescription } from '../letters';
import { RequestPage } from '../RequestPage';
import type { SelfiePhoto } from '../selfie/useSelfie';
import { type DeleteAccountForm, isOtherReason } from './deleteAccountForm';

type Props = {
  selfiePhoto: SelfiePhoto;
  isSubmitButtonDisabled: boolean;
  onSubmit: (email: string, letter: string) => Promise<void>;
};

/** The letter as support will read it; a swipe sends it. */
export function RequestDeleteAccountPreview({ selfiePhoto, isSubmitButtonDisabled, onSubmit }: Props) {
  const { t, i18n } = useTranslation();
  const { user } = useAuth();
  const { deleteReason, otherReasonText } = useFormContext<DeleteAccountForm>().getValues();
  // A listed reason is stored as its title, which is a translation key, so it goes through `t`.
  // The customer's own words must not, as they are no key.
  const reason = isOtherReason({ title: deleteReason }) ? otherReasonText : t(deleteReason);
  // The letter carries the day on which it was built. Renders with the same reason, language and
  // name reuse it, so it does not change between reading and swiping. Without a name the letter
  // leaves out that clause.
  const letter = useMemo(
    () =>
      requestDeleteAccountDescription({
        deleteReason: reason,
        lang: i18n.language,
        userName: user?.fullname ?? '',
      }),
    [reason, i18n.language, user?.fullname],
  );

  return (
    <RequestPage
      title={t('delete.review.title')}
      text={t('delete.review.desc')}
      footer={
        <>
          <Text variant="label12" color="inkDanger" textAlign="center">
            {t('delete.review.label')}
          </Text>
          <SwipeableButton
            color="dangerPrimary"
            label={t('account.delete.cta')}
            disabled={isSubmitButtonDisabled}
            onToggle={() => onSubmit(user?.email ?? '', letter)}
            testID="btn-swipe-delete"
          />
        </>
      }
    >
      <Box bg="canvasSecondary" borderRadius="s" p="m">
        <Text testID="lbl-letter">
          {readHtml(letter).map(({ text, isBold }, index) => (
            <Text key={index} fontFamily={isBold ? 'Inter-SemiBold' : undefined}>
              {text}
            </Text>
          ))}
        </Text>
        <Image
          source={selfiePhoto.uri}
          contentFit="cover"
          width="40%"
          borderRadius="xs"
          mt="m"
          style={{ aspectRatio: 343 / 458 }}
          accessibilityLabel={t('delete.selfie.photo.label')}
        />
      </Box>
    </RequestPage>
  );
}
