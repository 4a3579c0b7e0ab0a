/*
 * Shows the customer's locked balance and the commission bonus from staking, in a message sheet
 * with two buttons. The figures come from separate queries, each with its own Figure, so neither
 * is tied to the other's state. The sheet leaves closing to its owner: both buttons call the close
 * function it was given, and the second one then goes on to the staking screen.
 */
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { Figure } from 'modules/shared/states/Figure';
import { useQueryStakingBalance } from 'modules/staking/public';
import { SheetMessage } from 'packages/components/SheetMessage';
import { CURRENCY_DVQ } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text } from 'packages/tessel-ui';
import { formatNumber } from 'packages/utils/formatAmount';
import { useQueryReferralComissionBonusStaking } from './queries';

/** Explains what staking adds to the customer's commission. */
export function ReferralStakingBonusBottomSheet({ close }: { close: () => void }) {
  const { t } = useTranslation();
  // The same constant selects the balance, labels the amount and fills in the title, so all three
  // name one currency.
  const staked = useQueryStakingBalance(CURRENCY_DVQ);
  // A missing percentage in the answer counts as 0, so the row then reads 0%.
  const bonus = useQueryReferralComissionBonusStaking();
  // Closing comes first, so that the sheet doesn't stay open over the new screen. Nothing waits
  // for the navigation, which void makes explicit.
  const learnMore = () => {
    close();
    void navigationService.navigate('DovraStakingDetailScreen');
  };
  return (
    <SheetMessage
      title={t('referral_v4.staking_bonus.bottomsheet.title', { token_name: CURRENCY_DVQ })}
      detail={
        <>
          <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs" mb="m">
            {t('referral_v4.staking_bonus.bottomsheet.desc')}
          </Text>
          <Box bg="canvasSecondary" borderRadius="s" px="m" py="xs" testID="referral_commission_detail_bottom_sheet">
            <LabelValue
              label={t('staking.locked_balance')}
              value={
                <Figure of={staked} textAlign="right" testID="lbl-dvq-staking-bonus-locked-balance">
                  {(amount) => `${CURRENCY_DVQ} ${formatNumber(amount)}`}
                </Figure>
              }
            />
            <LabelValue
              label={t('referral_v2.staking_bonus.popup.title')}
              value={
                <Figure of={bonus} textAlign="right" testID="lbl-dvq-staking-bonus-commission">
                  {(percentage) => `${formatNumber(percentage || 0)}%`}
                </Figure>
              }
            />
          </Box>
        </>
      }
    >
      <Button onPress={close} testID="btn-dvq-staking-bonus-primary">
        {t('referral_v2.commission_detail.popup.tx_commission.cta')}
      </Button>
      <Button variant="text-button" onPress={learnMore} testID="btn-dvq-staking-bonus-secondary">
        {t('referral_v2.homepage.learnmore')}
      </Button>
    </SheetMessage>
  );
}
