/*
 * Shows a full-width row with the customer's staking level that opens the page of bonus rates. The
 * benefits query feeds nothing but the chip's label, so the row can be pressed before the answer
 * arrives and without a level.
 */
import { StakingLevelChip, useQueryStakingBenefits } from 'modules/staking/public';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Text, TouchableHighlight } from 'packages/tessel-ui';

/** The customer's staking level, and the way to what the others bring. */
export function EarnBonusRateCardV2() {
  const { t } = useTranslation();
  const { data: staking } = useQueryStakingBenefits();
  // A level of 3 gives 'Level 3'. Undefined and 0 both give the invitation to stake, so a customer
  // whose level is still loading briefly sees that text too.
  const level = staking?.current_user_level;
  return (
    <TouchableHighlight
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      minHeight={44}
      px="m"
      bg="subduedProduct"
      borderRadius="none"
      onPress={() => void navigationService.push('EarnBonusRateDetailScreenV2')}
      testID="btn-earn-rates"
    >
      <StakingLevelChip
        bg="subduedProduct"
        borderWidth={0}
        px="none"
        alignSelf="center"
        label={level ? `Level ${level}` : 'Stake DVQ'}
      />
      <Text variant="label12" fontFamily="Inter-SemiBold" color="productPrimary">
        {t('earn.\u200bincrease_level.label')}
      </Text>
    </TouchableHighlight>
  );
}
