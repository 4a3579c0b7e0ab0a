/*
 * Decides from the KYC answer, the stored drafts and the registered phone number whether to show a
 * card, which of three looks it wears and which screen it opens. A customer with nothing sent sees
 * it, and so does one who was rejected and has not begun again. The look and the target are chosen
 * separately, though both put the rejection first.
 */
import { KYCIcon, VerifyIDReject } from 'modules/identity/public';
import { TouchableCard } from 'modules/shared/cards/TouchableCard';
import { useAuthBoundStore, useKYC } from 'packages/auth';
import { K_STORAGE_KYC_IDENTITY_TYPE_DATA, K_STORAGE_KYC_PHONE_NUMBER_DATA } from 'packages/auth/user';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { defaultKVStore } from 'packages/storage';
import { Box, Text } from 'packages/tessel-ui';

/**
 * Holds catalogue keys, not texts; they are translated on render, in the current language.
 */
const looks = {
  rejected: {
    title: 'kyc.account.failed.title',
    description: 'kyc.account.failed.desc',
    cta: 'kyc.account.failed.cta',
    Picture: VerifyIDReject,
  },
  begun: {
    title: 'kyc.account.continue.title',
    description: 'kyc.account.verify.desc',
    cta: 'kyc.account.continue.cta',
    Picture: KYCIcon,
  },
  // The two names are swapped in the catalogue.
  open: {
    title: 'kyc.account.verify.cta',
    description: 'kyc.account.verify.desc',
    cta: 'kyc.account.verify.title',
    Picture: KYCIcon,
  },
};

/** Leads to the identity verification for as long as the customer has it before them. */
export function KYCCard() {
  const { t } = useTranslation();
  const { data, status } = useKYC();
  const hasPhoneNumber = useAuthBoundStore((state) => state.auth.hasRegisterPhoneNumber);
  // Read from storage on render without a subscription: a draft written later shows once something
  // else renders the card again.
  const identityDraft = defaultKVStore.getString(K_STORAGE_KYC_IDENTITY_TYPE_DATA);
  const phoneDraft = defaultKVStore.getString(K_STORAGE_KYC_PHONE_NUMBER_DATA);

  // A new draft outweighs the old rejection. With status rejected and the draft KTP this is false,
  // and as data is not null the card goes away.
  const isRejected = status === 'rejected' && !identityDraft;
  // Only null means that nothing was sent. While data is undefined, for a guest or before the
  // first answer, the card stays hidden and does not flash up.
  if (data !== null && !isRejected) return null;

  const isBegun = Boolean(identityDraft ?? hasPhoneNumber ?? phoneDraft);
  const { title, description, cta, Picture } = looks[isRejected ? 'rejected' : isBegun ? 'begun' : 'open'];
  // The phone number comes before the identity. With the draft KTP but no registered number the
  // card looks begun, yet leads to the phone screen.
  const open = () => {
    if (isRejected) void navigationService.navigate('EKYCRejectedScreen');
    else void navigationService.navigate(hasPhoneNumber ? 'EKYCIdentityScreen' : 'EKYCPhoneScreen');
  };
  return (
    <TouchableCard onPress={open} m="none" p="m" bg="subduedWarning" borderWidth={0} testID="btn-kyc-card">
      <Box flex={1} gap="xxxs">
        <Text variant="label14" fontFamily="Inter-SemiBold">
          {t(title)}
        </Text>
        <Text variant="label12" color="inkSecondary">
          {t(description)}
        </Text>
        <Text variant="label14" fontFamily="Inter-SemiBold" color="inkWarning" mt="xxxs">
          {t(cta)}
        </Text>
      </Box>
      <Picture width={120} height={75} />
    </TouchableCard>
  );
}
