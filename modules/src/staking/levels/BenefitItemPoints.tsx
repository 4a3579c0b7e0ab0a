/*
 * Turns the benefits of one level, a map from key to amount, into a list of pressable rows. A
 * fixed table says for each known key which icon, texts and unit it has, and its order is the
 * order on screen. The map only decides which rows appear and with what figure. Keys that the
 * table lacks get no row but can lead to one shared notice at the end.
 */
import { PopupService } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { ChevronRight, DVQOutline, Earn, HelpOutline, Referral, Send, Withdraw } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';
import { bn } from 'packages/utils/bn';
import { memo } from 'react';
import { BenefitTypeKey, type StakingBenefitLevel } from '../api';

/**
 * The texts in here are translation keys, not finished words. They are translated when a row is
 * drawn, so the table can be built once at module level and still follow the language.
 */
type Known = {
  Icon: IconComponent;
  label: string;
  /** The key of the text around the figure, with the name that the figure has there. */
  value?: [key: string, name: string];
  /**
   * Put straight after the number, without a space, before the figure goes into the text of value.
   */
  unit?: string;
  /** What a press explains; without it the press leads to the rates of Earn. */
  help?: { title: string; texts: string[] };
};

/** In the order in which they are shown. */
const known: [key: string, benefit: Known][] = [
  [
    BenefitTypeKey.apy,
    {
      Icon: DVQOutline,
      label: 'dvq.\u200blanding.\u200bbenefits.\u200bstaking_apy',
      value: ['dvq.\u200b\u200blanding.\u200b\u200bbenefits.\u200b\u200bstaking_\u200bapy.value', 'apy'],
      help: {
        title: 'dvq.\u200b\u200blanding.\u200b\u200bbenefits.\u200b\u200bstaking_\u200bapy.helper.title',
        texts: [
          'dvq.\u200b\u200b\u200blanding.\u200b\u200b\u200bbenefits.\u200b\u200b\u200bstaking_\u200b\u200bapy.\u200bhelper.\u200bdesc',
        ],
      },
    },
  ],
  [
    BenefitTypeKey.referralCommissionBonusPercentage,
    {
      Icon: Referral,
      label: 'dvq.landing.benefits.referral_bonus',
      unit: '%',
      help: { title: 'dvq.landing.benefits.referral_bonus', texts: ['staking.referral_bonus.popup.desc'] },
    },
  ],
  [
    BenefitTypeKey.maxEarnPercentage,
    { Icon: Earn, label: 'dvq.staking.benefit_3.title', value: ['dvq.staking.benefit_3.value', 'value'] },
  ],
  [
    BenefitTypeKey.countSendBlockchainFree,
    {
      Icon: Send,
      label: 'dvq.landing.benefits.send_free',
      value: ['staking.send_quota.label', 'send_quota'],
      unit: 'x',
      help: {
        title: 'send.review.free_send.popup.title',
        texts: ['staking.benefits.free_send.desc_1', 'staking.benefits.free_send.desc_2'],
      },
    },
  ],
  [
    BenefitTypeKey.countWithdrawalFree,
    {
      Icon: Withdraw,
      label: 'dvq.\u200blanding.\u200bbenefits.\u200bfree_withdrawals',
      value: ['dvq.\u200blanding.\u200bbenefits.\u200bfree_withdrawals.value', 'value'],
      unit: 'x',
      help: {
        title: 'dvq.\u200blanding.\u200bbenefits.\u200bfree_withdrawal.helper.title',
        texts: ['dvq.\u200blanding.\u200bbenefits.\u200bfree_withdrawal.helper.desc'],
      },
    },
  ],
];

/**
 * The component is memoised, so it draws again only when it gets another object or flag. Changing
 * a benefit object in place would leave the old rows on screen.
 */
type Props = {
  benefit: StakingBenefitLevel['benefits'];
  /** Whether benefits that this version doesn't know are announced as coming soon. */
  isShowUnsupported?: boolean;
};

/** What one level of staking grants. */
export const BenefitItemPoints = memo(function BenefitItemPoints({ benefit, isShowUnsupported = true }: Props) {
  // Filtering the table and not the benefits keeps the fixed order. The test is for the key alone,
  // so a benefit that is present with 0 or null still has its row.
  const rows = known.filter(([key]) => key in benefit);
  // Each row stands for one key of the benefits, so any surplus is a key that the table doesn't
  // know: 6 keys with 5 rows mean there is more.
  const hasMore = Object.keys(benefit).length > rows.length;
  return (
    <Box>
      {rows.map(([key, row], index) => (
        <BenefitItem key={key} {...row} amount={benefit[key]} isLast={index === rows.length - 1} />
      ))}
      {hasMore && isShowUnsupported && <ComingSoon />}
    </Box>
  );
});

/**
 * A table entry with the amount of this level. isLast leaves out the line below the final row.
 */
type ItemProps = Known & { amount: string | number | null | undefined; isLast: boolean };

function BenefitItem({ Icon, label, value, unit = '', help, amount, isLast }: ItemProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Null, undefined and an empty amount all count as 0. With the unit 'x' an amount of 10 becomes
  // "10x" and null becomes "0x". When there is a value text, the finished figure is passed into it
  // under the given name.
  const figure = bn(amount || 0).toFormat() + unit;
  // Takes help as an argument so that the caller has already made sure it exists. Several texts
  // become paragraphs of one description.
  const explain = ({ title, texts }: NonNullable<Known['help']>) =>
    void PopupService.show({
      title: t(title),
      description: texts.map((text) => t(text)).join('\n\n'),
      confirmText: t('portfolio.summary.popup.cta'),
      showCancel: false,
    });
  // The sign has to agree with the press handler below, which makes the same choice: a question
  // mark where a popup opens, a chevron where the press leads to another screen. In the table only
  // maxEarnPercentage has no help.
  const Sign = help ? HelpOutline : ChevronRight;
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="xs"
      minHeight={44}
      py="xs"
      borderBottomWidth={isLast ? 0 : 1}
      borderColor="outline"
      onPress={() => (help ? explain(help) : void navigationService.navigate('EarnBonusRateDetailScreenV2'))}
    >
      <Icon width={16} height={16} color={colors.inkPrimary} aria-hidden />
      <Text variant="label12" flex={1}>
        {t(label)}
      </Text>
      <Text variant="label12" fontFamily="Inter-SemiBold" textAlign="right">
        {value ? t(value[0], { [value[1]]: figure }) : figure}
      </Text>
      <Sign width={16} height={16} color={colors.inkTertiary} aria-hidden />
    </TouchableOpacity>
  );
}

/** The exchange grants more than this version can show. */
function ComingSoon() {
  // The label sits in a line drawn from two boxes: a fixed 24 on its left, and on its right
  // whatever width remains.
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" alignItems="center" mt="xs">
      <Box width={24} height={1} bg="outline" />
      <Text variant="label10" color="inkTertiary" borderWidth={1} borderColor="outline" borderRadius="xxs" px="xs">
        {t('dvq.coming_soon.label').toUpperCase()}
      </Text>
      <Box flex={1} height={1} bg="outline" />
    </Box>
  );
}
