/*
 * Draws a row on which a customer takes or keeps a free use of a staking benefit, and builds the
 * popup that explains the benefit. The row holds no state: the caller owns `value` and hears of
 * presses through `onPress`. With `isOff` a tap on the row opens the explanation instead, as the
 * help icon does at any time. The popup sets the staked balance beside what is left today and
 * leads on to the staking page.
 */
import { Switch } from 'modules/shared/controls/Switch';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { PopupService } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Button, IconButton, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { formatNumber } from 'packages/utils/formatAmount';
import { useQueryStakingBalance, useQueryStakingBenefitMinimumBalance } from './queries';

/**
 * Serves both as the group whose balance is asked for and as the unit written beside the figures.
 */
const STAKED = 'DVQ';

/** Something that costs nothing a few times a day, for whoever stakes the exchange's own token. */
export type Benefit = {
  /** One of `BenefitTypeKey`. */
  key: string;
  /**
   * A key as well, not finished text: the row and the popup both pass it through `t`.
   */
  title: string;
  /** Keys of the texts that explain it. */
  popupTitle: string;
  /**
   * Its text may use `currency` for the token and `value` for the least stake that the benefit
   * asks for.
   */
  popupText: string;
  /** What is left today, "2/5". */
  quota: string;
};

/**
 * A hook, so it is called while rendering and not from a press. The function it returns opens the
 * popup with the figures as they stood at that render.
 */
export function useExplainBenefit({ key, title, popupTitle, popupText, quota }: Benefit) {
  const { t } = useTranslation();
  // Until the balance is known the popup shows '-', so a missing figure isn't read as nothing
  // staked. Only undefined is tested, so a balance of 0 is still written as a figure.
  const staked = useQueryStakingBalance(STAKED);
  const minimum = useQueryStakingBenefitMinimumBalance(key);
  return () =>
    void PopupService.show({
      title: t(popupTitle),
      description: t(popupText, { currency: STAKED, value: formatNumber(minimum) }),
      children: (
        <Box>
          <LabelValue
            label={t('staking.locked_balance')}
            value={staked.data === undefined ? '-' : `${STAKED} ${formatNumber(staked.data)}`}
          />
          <LabelValue label={t(title)} value={quota} />
          <Button
            variant="text-button"
            onPress={() => {
              // The popup is told to hide before the push, so that it doesn't stay over the page
              // that opens.
              void PopupService.hide();
              void navigationService.push('DovraStakingHomepageScreen');
            }}
          >
            {t('referral_v2.homepage.learnmore')}
          </Button>
        </Box>
      ),
      confirmText: t('onboarding.button.understand'),
      showCancel: false,
    });
}

type Props = {
  benefit: Benefit;
  /**
   * Finished text, shown as it comes, unlike the benefit's title.
   */
  detail: string;
  value: boolean;
  /** Nothing is left, or the figures are on their way. */
  isOff?: boolean;
  /** Can't be changed. */
  isLocked?: boolean;
  onPress: () => void;
  testID: string;
};

/** Takes one of the free ones, or keeps it. */
export function BenefitSwitch({ benefit, detail, value, isOff = false, isLocked = false, onPress, testID }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const explain = useExplainBenefit(benefit);
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="s"
      my="s"
      px="m"
      py="s"
      borderWidth={1}
      borderColor="outline"
      borderRadius="s"
      // Its switch and its explanation are controls of their own.
      accessibilityRole="none"
      onPress={isOff ? explain : onPress}
      testID={testID}
    >
      <Box flex={1}>
        <Box flexDirection="row" alignItems="center">
          <Text variant="label14" fontFamily="Inter-SemiBold" opacity={isOff ? 0.6 : 1}>
            {t(benefit.title)}
          </Text>
          <IconButton variant="icon-20" accessibilityLabel={t(benefit.popupTitle)} onPress={explain}>
            <HelpOutline width={14} height={14} color={colors.inkTertiary} />
          </IconButton>
        </Box>
        <Text variant="label12" color="inkSecondary">
          {detail}
        </Text>
      </Box>
      <Switch value={value} disabled={isOff || isLocked} accessibilityLabel={t(benefit.title)} onChange={onPress} />
    </TouchableOpacity>
  );
}
