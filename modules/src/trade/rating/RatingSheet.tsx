/*
 * Asks whether the customer likes the app and reports the answer. A yes closes the sheet and asks
 * for a store review; a no swaps the content for a text field whose message can be sent. Closing
 * the sheet in any other way is caught on unmount and reported as skipped, with `hasAnswered`
 * telling the two cases apart.
 */
import { useMount } from 'modules/shared/controls/useMount';
import { useUnmount } from 'modules/shared/controls/useUnmount';
import { RetailTextInput } from 'modules/shared/form/RetailTextInput';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Frown, Smile } from 'packages/icons';
import { requestStoreReview } from 'packages/platform/storeReview';
import { Box, Button, Text } from 'packages/tessel-ui';
import {
  K_TRACKING_DOVRA_RATING_SHOW_LIKE_OR_DISLIKE_RATING_PROMPT,
  K_TRACKING_DOVRA_RATING_SHOW_NATIVE_OS_IN_APP_RATING_POPUP,
  K_TRACKING_DOVRA_RATING_SHOW_SELF_BUILD_IN_APP_RATING,
  K_TRACKING_DOVRA_RATING_SKIP_LIKE_OR_DISLIKE_RATING_PROMPT,
  K_TRACKING_DOVRA_RATING_SKIP_OR_DISMISS_IN_APP_RATING,
  K_TRACKING_DOVRA_RATING_SUBMIT_SELF_BUILD_IN_APP_RATING,
} from 'packages/tracking/events';
import { useRef, useState } from 'react';
import type { RatingTrigger } from './api';
import { useReportRating } from './useReportRating';

const K_RATING_INPUT_MAXIMUM_CHARACTER = 150;

/** Whether the customer likes the app. Who does is led to the store, who doesn't can say why. */
export function RatingSheet({ trigger, close }: { trigger: RatingTrigger; close: () => void }) {
  const { t } = useTranslation();
  const { log, report } = useReportRating(trigger);
  const [isUnhappy, setIsUnhappy] = useState(false);
  const [review, setReview] = useState<string>();
  // A ref and not state, because it has to be readable at unmount at once, without another render
  // in between.
  const hasAnswered = useRef(false);

  useMount(() => log(K_TRACKING_DOVRA_RATING_SHOW_LIKE_OR_DISLIKE_RATING_PROMPT));
  useUnmount(() => {
    if (hasAnswered.current) return;
    if (isUnhappy) {
      // A dislike was given but no text was sent: the dislike still counts, and what had been
      // typed goes to the log only, not into the report.
      log(K_TRACKING_DOVRA_RATING_SKIP_OR_DISMISS_IN_APP_RATING, { review });
      void report({ like_rate: false }, true);
    } else {
      log(K_TRACKING_DOVRA_RATING_SKIP_LIKE_OR_DISLIKE_RATING_PROMPT);
      // Closed before either choice, so there is no opinion to pass on.
      void report(undefined, true);
    }
  });
  const answer = () => {
    // Has to be set before `close`, or the unmount would report a skip on top of the answer.
    hasAnswered.current = true;
    close();
  };

  const like = async () => {
    answer();
    // The log and the report come after the store request has settled; if it rejects, neither is
    // reached.
    await requestStoreReview();
    log(K_TRACKING_DOVRA_RATING_SHOW_NATIVE_OS_IN_APP_RATING_POPUP);
    await report({ like_rate: true });
  };
  const dislike = () => {
    log(K_TRACKING_DOVRA_RATING_SHOW_SELF_BUILD_IN_APP_RATING);
    // Leaves `hasAnswered` false on purpose of the flow: the sheet stays open, and leaving it now
    // takes the unhappy branch above.
    setIsUnhappy(true);
  };
  const send = () => {
    answer();
    log(K_TRACKING_DOVRA_RATING_SUBMIT_SELF_BUILD_IN_APP_RATING, { review });
    // `review` is undefined if nothing was typed, so the dislike can be sent without a message.
    void report({ like_rate: false, message: review });
  };

  if (!isUnhappy) {
    return (
      <SheetMessage title={t('rating.initial.title')}>
        <Box flexDirection="row" gap="s">
          <Button variant="secondary" containerProps={{ flex: 1 }} Icon={Smile} onPress={like} testID="btn-yes">
            {t('rating.initial.yes.cta')}
          </Button>
          <Button variant="secondary" containerProps={{ flex: 1 }} Icon={Frown} onPress={dislike} testID="btn-no">
            {t('rating.initial.no.cta')}
          </Button>
        </Box>
      </SheetMessage>
    );
  }
  // The counter shows the characters left: 20 typed out of 150 leaves 130. The later button calls
  // `close` and not `send`, so it ends as a dismissal.
  return (
    <SheetMessage
      title={t('rating.input.title')}
      detail={
        <Box mt="m">
          <RetailTextInput
            variant="textarea"
            placeholder={t('rating.input.placeholder')}
            maxLength={K_RATING_INPUT_MAXIMUM_CHARACTER}
            value={review}
            onChangeText={setReview}
          />
          <Text variant="label12" color="inkTertiary" textAlign="right" mt="xxs">
            {t('account.phone_change.limit.label', {
              count: K_RATING_INPUT_MAXIMUM_CHARACTER - (review ?? '').length,
            })}
          </Text>
        </Box>
      }
    >
      <Button onPress={send} testID="btn-submit-internal-feedback">
        {t('rating.input.submit.cta')}
      </Button>
      <Button variant="tertiary" onPress={close} testID="btn-dismiss-internal-feedback">
        {t('rating.input.later.cta')}
      </Button>
    </SheetMessage>
  );
}
