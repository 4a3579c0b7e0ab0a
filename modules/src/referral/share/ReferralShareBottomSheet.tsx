import { ShareCaptureSheet } from 'modules/shared/share/ShareCaptureSheet';
import { SharedPicture } from 'modules/shared/share/SharedPicture';
import { useTranslation } from 'packages/i18n';
import { DovraLogo } from 'packages/icons';
import { Box, Text } from 'packages/tessel-ui';
import { useRef } from 'react';
import type { View } from 'react-native';
import { HandIcon } from '../referrer/HandIcon';
import { ReferralImageSection } from './ReferralImageSection';
import { useReferralV2Link } from './useReferralV2Link';

/** The invitation as a picture with the customer's code, and the link that goes with it. */
export function ReferralShareBottomSheet() {
  const { t } = useTranslation();
  const picture = useRef<View>(null);
  const link = useReferralV2Link();
  return (
    <ShareCaptureSheet
      title={t('referral_v4.invite_friends.cta')}
      filename="dovra_referral"
      message={link}
      viewRef={picture}
    >
      <SharedPicture viewRef={picture}>
        <Box alignItems="center" px="m" py="xl" gap="m">
          <DovraLogo width={75} height={15} />
          <HandIcon width={96} height={96} />
          <Text variant="h2" textAlign="center">
            {t('referral.share.picture.title')}
          </Text>
        </Box>
        <ReferralImageSection />
      </SharedPicture>
    </ShareCaptureSheet>
  );
}
