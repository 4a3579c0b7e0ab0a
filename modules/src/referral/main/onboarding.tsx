/*
 * Shows the introduction to referrals as a bottom sheet and remembers in key-value storage that
 * the customer has been through it. One export reads the flag so that a screen can decide whether
 * to show the sheet, and the other opens it and sets the flag in the cancel callback. The content
 * has two ways out: one button just closes, the other goes on to the page that explains more.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Referral } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { customerKey, Storage } from 'packages/storage';
import { BottomSheetService, Box, Button, Text, useTheme } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { HandIcon } from '../referrer/HandIcon';

/** The customer has seen the introduction to referrals. */
const K_STORAGE_KEY_IS_REFERRAL_ONBOARDING_OPENED = customerKey('is_referral_onboarding_opened');

/**
 * Without a store or a stored value this is false, so the introduction counts as not yet seen.
 */
export const isReferralOnboardingOpened = () =>
  Storage.kvStore?.getBoolean(K_STORAGE_KEY_IS_REFERRAL_ONBOARDING_OPENED) ?? false;

/** `entry` goes on to the page that explains more. */
export const showReferralOnboardingBottomSheet = (entry?: string) =>
  BottomSheetService.show({
    // The service passes in close, which both buttons need, because the content cannot dismiss its
    // sheet by itself.
    renderContent: ({ close }) => <ReferralOnboardingBottomSheet close={close} entry={entry} />,
    // The flag is not set on opening. If the app ends while the sheet is still up, the
    // introduction is due again next time. Without a store the write is skipped silently.
    onCancelCallback: () => Storage.kvStore?.set(K_STORAGE_KEY_IS_REFERRAL_ONBOARDING_OPENED, true),
  });

function ReferralOnboardingBottomSheet({ close, entry }: { close: () => void; entry?: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const learnMore = () => {
    // Closes before navigating, so that the sheet does not stay over the new page.
    close();
    // Passes on where the introduction was shown: 'main' from the referral home page, undefined if
    // the caller named nothing.
    void navigationService.navigate('ReferralDetailAndSimulationScreen', { entry });
  };
  return (
    <SheetMessage
      title={t('referral_v4.onboarding.bottomsheet.title')}
      detail={
        <Box
          flexDirection="row"
          borderWidth={1}
          borderColor="outline"
          borderRadius="s"
          mt="m"
          testID="referral-onboarding"
        >
          <Half
            picture={<Referral width={48} height={48} color={colors.productPrimary} aria-hidden />}
            label={t('referral_v4.onboarding.refer_friends.label')}
            text={t('referral_v4.onboarding.refer_friends.desc')}
          />
          <Box width={1} bg="outline" />
          <Half
            picture={<HandIcon />}
            label={t('referral_v4.onboarding.friend_referral_code.label')}
            text={t('referral_v4.onboarding.friend_referral_code.desc')}
          />
        </Box>
      }
    >
      <Button onPress={close} testID="btn-referral-onboarding-primary">
        {t('referral_v2.commission_detail.popup.tx_commission.cta')}
      </Button>
      <Button variant="secondary" onPress={learnMore} testID="btn-referral-onboarding-secondary">
        {t('general.cta.learnmore')}
      </Button>
    </SheetMessage>
  );
}

/**
 * Equal flex gives both halves the same width on either side of the dividing line, however long
 * their texts are.
 */
const Half = ({ picture, label, text }: { picture: ReactNode; label: string; text: string }) => (
  <Box flex={1} alignItems="center" p="m" gap="xs">
    {picture}
    <Text variant="label14" fontFamily="Inter-SemiBold" textAlign="center">
      {label}
    </Text>
    <Text variant="label12" color="inkSecondary" textAlign="center">
      {text}
    </Text>
  </Box>
);
