/*
 * Shows a popup saying that the identity number is in use, with a button to confirm and one that
 * leads to the support chat. It is a plain function and not a component, so it takes its texts
 * from the i18n object instead of the hook.
 */
import { PopupService } from 'packages/components';
import i18n from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Text } from 'packages/tessel-ui';
import { VerifyIDReject } from '../../illustrations/identityCards';

/**
 * Fills the paper's name into the title and the description.
 */
const type = { type: 'KTP' };

/** Somebody has verified this identity number already, perhaps the customer in another account. */
export const showPopupDuplicateKTP = (): void =>
  void PopupService.show({
    description: (
      <Box alignItems="center" py="xs">
        <VerifyIDReject />
        <Text variant="h3" textAlign="center" accessibilityRole="header" mt="m">
          {i18n.t('kyc.identity.title.in_use', type)}
        </Text>
        <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs">
          {i18n.t('kyc.identity.desc.in_use', type)}
        </Text>
      </Box>
    ),
    confirmText: i18n.t('onboarding.button.understand'),
    cancelText: i18n.t('kyc.identity.in_use.cta.help'),
    // Cancelling without a press on the button just closes the popup; only a real press opens the
    // chat.
    onCancel: (isPressed) => {
      if (isPressed) void navigationService.navigate('ChatSupportScreen');
    },
  }).catch(() => {});
