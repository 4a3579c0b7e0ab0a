/*
 * Shows the sheet that asks for a new verification, in a form that depends on its status.
 * sheetTexts picks the title, description and button labels, pictures the image, and the status
 * also decides on the link to read more and the box with the reason. Whatever the customer taps
 * closes the sheet first and acts afterwards.
 */
import { openWebViewScreen } from 'packages/components';
import { K_LINK_KYC_REVERIFICATION } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text } from 'packages/tessel-ui';
import { KYCIcon, KYCInProgressIllustration, VerifyIDReject } from '../illustrations/identityCards';
import type { Reverification } from './queries';
import { type ReVerifyContext, sheetTexts } from './sheetTexts';
import { VERIFY_AGAIN } from './verifyAgain';

/**
 * Has an entry for each status that the query accepts, so the lookup by status finds its key. For
 * up_to_date there is no picture, and the image is left out.
 */
const pictures = {
  need_update: KYCIcon,
  waiting_approval: KYCInProgressIllustration,
  rejected: VerifyIDReject,
  up_to_date: undefined,
};

type Props = {
  close: () => void;
  context: ReVerifyContext;
  dueDateString?: string;
  /**
   * Not read in this component itself: it travels within situation to sheetTexts, as context does.
   */
  isPastDueDate: boolean;
  /** Runs when the customer puts it off. */
  onDismiss?: () => void;
  /**
   * Shown as it came, without translation, and only for the status 'rejected'.
   */
  rejectReason?: string;
  status?: Reverification['status'];
};

/** The exchange wants a verified customer to verify once more. */
export default function BottomSheetReVerification({ close, onDismiss, rejectReason = '', ...situation }: Props) {
  const { t } = useTranslation();
  const texts = sheetTexts(situation);
  const { status, dueDateString } = situation;
  // Draws nothing while the status is unknown or sheetTexts has no texts for the situation. Past
  // this line status is defined and can be used as a key of pictures.
  if (!status || !texts) return null;
  const Picture = pictures[status];

  const readMore = () => {
    close();
    void openWebViewScreen(K_LINK_KYC_REVERIFICATION);
  };
  const goOn = () => {
    close();
    // While approval is awaited there is nothing to start, so the button only closes the sheet.
    if (status === 'waiting_approval') return;
    void navigationService.navigate('KYCScreen', VERIFY_AGAIN);
  };
  const putOff = () => {
    close();
    // The other handlers do not call onDismiss, so what a caller hangs on it, such as going on
    // with a trade, does not follow from reading more or from verifying.
    onDismiss?.();
  };

  return (
    <Box px="m" pb="m">
      <Box alignItems="center" mb="m">
        {Picture && <Picture />}
      </Box>
      <Text variant="h3" accessibilityRole="header">
        {t(texts.title)}
      </Text>
      <Text variant="label14" color="inkSecondary" mt="xs">
        {t(texts.description, { date: dueDateString })}
        {status === 'need_update' && (
          <>
            {'\u00a0'}
            <Text fontFamily="Inter-SemiBold" color="productPrimary" onPress={readMore}>
              {t('re_kyc.bottom_sheet.desc.read_more')}
            </Text>
          </>
        )}
      </Text>
      {status === 'rejected' && (
        <Box mt="m" p="s" borderRadius="xs" borderWidth={1} borderColor="canvasSecondary">
          <Text variant="label14">{rejectReason}</Text>
        </Box>
      )}
      <Box mt="xl" gap="xs">
        <Button onPress={goOn} testID="btn-continue">
          {t(texts.action)}
        </Button>
        {texts.dismiss && (
          <Button variant="tertiary" onPress={putOff} testID="btn-dismiss">
            {t(texts.dismiss)}
          </Button>
        )}
      </Box>
    </Box>
  );
}
