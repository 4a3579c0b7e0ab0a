/*
 * Shows the saved draft as a summary and sends it once the customer has seen the end and declared
 * it true. useReachedEnd guards the checkbox, the checkbox guards the button, and the button runs
 * send. The outcome decides what follows: 'received' clears the saved data and resets to the
 * success screen, 'lost' shows a message. The draft is read once, so the answers sent are those
 * that were shown.
 */
import { useNavigation } from '@react-navigation/native';
import { SimpleCheckbox } from 'modules/shared/controls/SimpleCheckbox';
import { deleteSavedKYCData } from 'packages/auth/user';
import { ScreenContainer } from 'packages/components';
import { useLoadingPopup } from 'packages/components/popup/useLoadingPopup';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { endTask } from 'packages/navigation/endTask';
import { sameCustomer } from 'packages/network';
import { Box, Button, SnackbarService, Text, useNavigationHeader } from 'packages/tessel-ui';
import { useEffect, useState } from 'react';
import { readDraft, readIdentityType } from '../../ekyc/draft/draft';
import { summaryOf } from './summary';
import { useMutateEKYCRenewal } from './useMutateEKYCRenewal';
import { useReachedEnd } from './useReachedEnd';

/** The last look at the renewed data. Whoever finds a mistake goes back and corrects it there. */
export default function EKYCRenewalIdentityConfirmationScreen() {
  const { t } = useTranslation();
  // Given as an initializer, readDraft runs when the state is set up and not on every render. A
  // draft saved later does not change the summary under the reader's eyes.
  const [draft] = useState(readDraft);
  const [paper] = useState(readIdentityType);
  const [isDeclared, setDeclared] = useState(false);
  const { hasReachedEnd, scrollProps } = useReachedEnd();
  // Set when the box is tapped too early. It tells the effect below that a message was shown and
  // has to be closed; without it the snackbar would be closed for customers who never saw one.
  const [isSentOn, setSentOn] = useState(false);
  // Whoever has read on needs no message any more, and it lies on the last answer.
  useEffect(() => {
    if (isSentOn && hasReachedEnd) void SnackbarService.getSnackbar().then((bar) => bar.close());
  }, [isSentOn, hasReachedEnd]);
  const { mutateAsync: renew, isPending } = useMutateEKYCRenewal();
  useLoadingPopup(isPending);
  useNavigationHeader({ navigation: useNavigation(), title: t('kyc.renewal.header') });

  const declare = (isTrue: boolean) => {
    // Before the end has been in view the tick is not taken and the message is shown instead.
    // hasReachedEnd never goes back to false, so scrolling up again does not lock the box.
    if (hasReachedEnd) return setDeclared(isTrue);
    setSentOn(true);
    SnackbarService.show({ description: t('kyc.review.identity.snackbar') });
  };
  const send = async () => {
    // Without a saved draft there is nothing to send, and the button ends here without a request.
    if (!draft) return;
    // Taken before the request and asked after it. If isBack yields false, nothing is deleted,
    // shown or opened here, even when the data were received.
    const customer = sameCustomer();
    const submission = await renew(draft);
    if (!(await customer.isBack())) return;
    if (submission === 'received') {
      // None of the three is awaited, so slow clean-up does not hold up the success screen. The
      // saved data are deleted on this branch only: after 'lost' this screen leaves them, and the
      // ticked box, for another try.
      void endTask();
      void deleteSavedKYCData();
      void navigationService.resetWithFeatureStack('EKYCRenewalSuccessScreen');
    } else if (submission === 'lost') {
      SnackbarService.show({ type: 'danger', description: t('kyc.submit.lost.snackbar') });
    }
  };

  // Titles are the React keys of the sections and labels those of the rows, so summaryOf must not
  // repeat a title, nor a label within one section. With tabIndex 0 the keyboard can focus and
  // scroll the list, which matters because the box stays shut until the end has been in view.
  // Index 0 gets no line or margin on top.
  return (
    <ScreenContainer safeAreaTop={false} testID="ekyc_renewal_confirmation_screen">
      <StyledScrollView
        {...scrollProps}
        tabIndex={0}
        flex={1}
        contentContainerStyle={{ padding: 16 }}
        testID="renewal-summary"
      >
        <Text variant="h1" accessibilityRole="header" maxFontSizeMultiplier={1.5}>
          {t('kyc.renewal.summary.title')}
        </Text>
        {summaryOf(draft, paper).map(({ title, answers }, index) => (
          <Box
            key={title}
            pt="xl"
            mt={index > 0 ? 'm' : 'none'}
            borderTopWidth={index > 0 ? 1 : 0}
            borderColor="outline"
          >
            <Text variant="h3" accessibilityRole="header">
              {t(title, { type: paper })}
            </Text>
            {answers.map(([label, answer]) => (
              <Box key={label} mt="m">
                <Text variant="label12" fontFamily="Inter-SemiBold" color="inkTertiary">
                  {t(label)}
                </Text>
                <Text variant="label14" mt="xxxs">
                  {answer}
                </Text>
              </Box>
            ))}
          </Box>
        ))}
      </StyledScrollView>
      <Box px="m" pt="xs" pb="xs" gap="xs" borderTopWidth={1} borderColor="outline">
        <SimpleCheckbox
          value={isDeclared}
          onChange={declare}
          label={t('kyc.renewal.overall_review.checkbox')}
          testID="checkbox-renewal"
        />
        <Button
          onPress={() => void send()}
          loading={isPending}
          disabled={!isDeclared || isPending}
          testID="btn-renewal-submit"
        >
          {t('kyc.renewal.overall_review.cta')}
        </Button>
      </Box>
    </ScreenContainer>
  );
}
