/*
 * A line of text that opens DovraStakingDetailScreen when pressed. It goes through the navigation
 * service, so it needs no navigation object from its parent, which gives only the test ID.
 */
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Text, TouchableOpacity } from 'packages/tessel-ui';

/** The way to the staking that brings the bonus. */
export function StakeLink({ testID }: { testID: string }) {
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      alignSelf="flex-start"
      hitSlop={12}
      onPress={() => void navigationService.navigate('DovraStakingDetailScreen')}
      testID={testID}
    >
      <Text color="productPrimary" fontFamily="Inter-SemiBold">
        {t('referral_v4.commission_details.stake_dvq.cta')}
      </Text>
    </TouchableOpacity>
  );
}
