/*
 * A pressable label with a help icon that opens a bottom sheet about the bonus. The token's name
 * is filled into the translated title here.
 */
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons';
import { BottomSheetService, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { ReferralStakingBonusBottomSheet } from './ReferralStakingBonusBottomSheet';

/** Names the bonus, and explains it to whoever asks. */
export function StakingBonusInfo({ testID }: { testID: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The sheet service passes close to the function that renders the content, and the sheet gets it
  // as a prop, so it can dismiss itself.
  const explain = () =>
    void BottomSheetService.show({ renderContent: ({ close }) => <ReferralStakingBonusBottomSheet close={close} /> });
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="xxs"
      hitSlop={12}
      flexShrink={1}
      onPress={explain}
      testID={testID}
    >
      <Text flexShrink={1}>{t('referral_v4.staking_bonus.bottomsheet.title', { token_name: 'DVQ' })}</Text>
      <HelpOutline width={16} height={16} color={colors.inkTertiary} aria-hidden />
    </TouchableOpacity>
  );
}
