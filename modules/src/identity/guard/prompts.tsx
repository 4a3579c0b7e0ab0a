/*
 * Opens the prompts that useKYCGuardCallback shows to customers without an approved identity: a
 * bottom sheet for those who have not begun, popups for a pending or rejected verification. That
 * hook imports them on demand. Rejection is also used by the sheets in this folder, so that a
 * reason looks the same everywhere it appears.
 */
import { PopupService } from 'packages/components';
import { SheetMessage } from 'packages/components/SheetMessage';
import i18n, { Trans, useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { BottomSheetService, Box, Button, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { KYCIcon, KYCInProgressIllustration, VerifyIDReject } from '../illustrations/identityCards';

const startVerification = () => void navigationService.navigate('KYCIntroScreen');

/** Asks a customer who has never begun to verify their identity. */
export const showVerifyID = () =>
  BottomSheetService.show({ renderContent: ({ close }) => <BottomSheetVerifyID close={close} /> });

/**
 * Runs outside any component, so the texts come from i18n.t at the moment of the call instead of
 * from the hook.
 */
export const showKYCPending = () =>
  void PopupService.show({
    title: i18n.t('home.kyc_popup.pending.title'),
    description: i18n.t('home.kyc_popup.pending.message'),
    image: <KYCInProgressIllustration />,
    confirmText: i18n.t('home.kyc_popup.pending.buttton'),
    showCancel: false,
  });

/**
 * Confirming goes to KYCIntroScreen. Cancelling has no handler here.
 */
export const showKYCRejected = (reason: string) =>
  void PopupService.show({
    title: i18n.t('home.kyc_popup.rejected.title'),
    description: <Rejection reason={reason} />,
    image: <VerifyIDReject />,
    confirmText: i18n.t('home.kyc_popup.rejected.retry'),
    cancelText: i18n.t('home.kyc_popup.rejected.maybelater'),
    onConfirm: startVerification,
  });

/** Why a verification was rejected. */
export function Rejection({ reason }: { reason: string }) {
  // The components match the numbered tags of the translation by position: 0 is the lead, 1 the
  // Reason box, 2 the closing line, so their order must fit the message. A reason such as "a <1>
  // b" is escaped to "a &lt;1&gt; b" before the tags are parsed, and shouldUnescape then turns it
  // back into readable characters.
  return (
    <Box gap="xs" py="xs">
      <Trans
        i18nKey="home.kyc_popup.rejected.message"
        values={{ REJECT_REASON: reason }}
        // The reason is the server's own text: no part of it may count as a tag of ours.
        tOptions={{ interpolation: { escapeValue: true } }}
        shouldUnescape
        components={[
          <Text key="lead" textAlign="center" />,
          <Reason key="reason" />,
          <Text key="close" textAlign="center" />,
        ]}
      />
    </Box>
  );
}

/**
 * Trans supplies the children: whatever the translation puts inside the second tag.
 */
const Reason = ({ children }: { children?: ReactNode }) => (
  <Box bg="canvasStain" borderRadius="xs" p="s">
    <Text fontFamily="Inter-SemiBold" textAlign="center">
      {children}
    </Text>
  </Box>
);

/**
 * Drawn inside the sheet that showVerifyID opens, whose close function it receives.
 */
function BottomSheetVerifyID({ close }: { close: () => void }) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      image={<KYCIcon />}
      title={t('home.kyc_benefits.title')}
      detail={
        <Text variant="label14" fontFamily="Inter-SemiBold" textAlign="center" mt="xs">
          {t('home.kyc_benefits.desc')}
        </Text>
      }
      text={t('home.kyc_benefits.desc_why')}
    >
      <Button
        onPress={() => {
          // Unlike the sheets that navigate first, this one closes before the verification starts.
          close();
          startVerification();
        }}
        testID="btn-verify-now"
      >
        {t('home.kyc_popup.button.verify_id')}
      </Button>
      <Button variant="tertiary" onPress={close} testID="btn-verify-later">
        {t('home.kyc_popup.button.not_now')}
      </Button>
    </SheetMessage>
  );
}
