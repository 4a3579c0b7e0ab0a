/*
 * Builds one bordered list of rows that open into parts. Each entry of the shared product table
 * gives a row for friends' trades, with a part for each of three levels; a last row holds the
 * customer's own commission, with a part for each product. The row totals are fields of the
 * payload, not sums of the parts, so the two agree only as far as the payload does.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Separator } from 'packages/tessel-ui';
import { Fragment } from 'react';
import { generateRupiahAmountText, type ProductLine, products, type ReferralStats } from '../commission';
import { CommissionPart } from './CommissionPart';
import { ReferralCommissionDetailMenuItem } from './ReferralCommissionDetailMenuItem';

/**
 * These numbers also go into the translation keys and test IDs, so another level here needs its
 * texts in both sets of labels.
 */
const friendLevels = [1, 2, 3] as const;

/** What isn't listed has earned nothing. */
const at = (level: number, line?: ProductLine) => line?.levels?.find((entry) => entry.level === level);

/**
 * The payload may be the all-time stats or those of one day, as the day's form contains the same
 * fields. The flag changes nothing but the level labels; amounts, counts and test IDs stay the
 * same.
 */
type Props = {
  payloadData: ReferralStats;
  /** Levels by who is meant, as in "Friends of friends". */
  useV2CopyForReferralLevel?: boolean;
};

/** A commission by where it comes from: friends' trades of each kind, and the customer's own. */
export function ReferralCommissionDetailMenuItems({ payloadData, useV2CopyForReferralLevel = false }: Props) {
  // A missing product line or total is written as zero and the row stays in place. Each friends'
  // row is followed by a separator, and since the customer's own row comes last, no check for the
  // final row is needed. Test IDs take the product's id with hyphens, not its key: pro_spot gives
  // detail-commission-pro-spot-menu-item.
  const { t } = useTranslation();
  return (
    <Box borderWidth={1} borderColor="canvasOutline" borderRadius="s" overflow="hidden">
      {products.map(({ key, label, id }) => (
        <Fragment key={key}>
          <ReferralCommissionDetailMenuItem
            title={t(label)}
            totalAmount={generateRupiahAmountText(payloadData[key]?.total_friend_amount)}
            menuItemTestID={`detail-commission-${id}-menu-item`}
            totalAmountTestID={`lbl-detail-commission-${id}-referee-total-amount`}
          >
            {friendLevels.map((level) => {
              const earned = at(level, payloadData[key]);
              return (
                <CommissionPart
                  key={level}
                  label={t(
                    useV2CopyForReferralLevel
                      ? `referral_v2.commission_summary.referral_level${level}.header`
                      : `referral_v4.commission_simulation.level${level}`,
                  )}
                  amount={earned?.amount}
                  note={t('referral_v2.commission_summary.referral_level.content', {
                    downline_number: earned?.friends ?? 0,
                  })}
                  amountTestID={`lbl-detail-commission-${id}-referee-lvl-${level}-amount`}
                  noteTestID={`lbl-detail-commission-${id}-referee-lvl-${level}-friends`}
                />
              );
            })}
          </ReferralCommissionDetailMenuItem>
          <Separator />
        </Fragment>
      ))}
      <ReferralCommissionDetailMenuItem
        title={t('referral_v2.commission_summary.buy_sell')}
        totalAmount={generateRupiahAmountText(payloadData.total_self_commission)}
        menuItemTestID="detail-commission-referrer-commission-menu-item"
        totalAmountTestID="lbl-detail-commission-referrer-commission-referee-total-amount"
      >
        {products.map(({ key, label, id }) => (
          <CommissionPart
            key={key}
            label={t(label)}
            amount={at(0, payloadData[key])?.amount}
            amountTestID={`lbl-detail-commission-${id}-referrer-amount`}
          />
        ))}
      </ReferralCommissionDetailMenuItem>
    </Box>
  );
}
