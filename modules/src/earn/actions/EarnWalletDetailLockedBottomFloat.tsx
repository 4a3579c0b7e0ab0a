/*
 * Renders the bottom bar of a coin's locked earn page and the sheet that names the least amount
 * for each period. One query for the coin's locked products feeds the maintenance notice, the
 * precision and the sheet. The bar decides which handler runs: the top-up handler pushes the
 * locked top-up screen and carries preferredTenor along, while the zero balance handler opens
 * BuyFirstSheet with LeastOfEach inside.
 */
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { BottomSheetService, Box, Text } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { useWorthInRupiah } from '../amount/useWorthInRupiah';
import type { EarnProductType } from '../api';
import { type EarnAssetProduct, useLockedEarnWalletInformation } from '../products';
import { BuyFirstSheet } from './BuyFirstSheet';
import { EarnWalletDetailBottomFloat } from './EarnWalletDetailBottomFloat';

type Props = {
  currencyGroup: string;
  /** The period that the customer came for. */
  preferredTenor?: EarnProductType;
};

export function EarnWalletDetailLockedBottomFloat({ currencyGroup, preferredTenor }: Props) {
  const { t } = useTranslation();
  const { data: locked } = useLockedEarnWalletInformation(currencyGroup);
  // Empty until the query has data, so precision is undefined and the sheet would show its
  // description without amounts.
  const products = locked?.lockedEarns ?? [];
  // The sheet keeps the products of the render in which it was opened; a later answer of the query
  // doesn't change a sheet that is already up.
  const nameLeast = () =>
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <BuyFirstSheet
          close={close}
          currencyGroup={currencyGroup}
          title={t('earn.locked.top_up.error.bottom_sheet.title', { currency: currencyGroup })}
        >
          <LeastOfEach products={products} currencyGroup={currencyGroup} />
        </BuyFirstSheet>
      ),
    });
  return (
    <EarnWalletDetailBottomFloat
      ctaText={t('earn.locked.create.cta')}
      currencyGroup={currencyGroup}
      maintenance={
        locked?.isMaintenance
          ? {
              title: t('earn.locked.maintenance.title', { currency: currencyGroup }),
              text: t('earn.locked.maintenance.desc'),
            }
          : undefined
      }
      onNavigateToTopupPage={() =>
        void navigationService.push('EarnWalletLockedTopupScreen', { currencyGroup, preferredTenor })
      }
      onZeroBalancePress={nameLeast}
      precision={products[0]?.data.precision}
      testID="btn-earn-lock"
    />
  );
}

/**
 * Keyed by the period in days. A further period needs an entry here and a place in the list inside
 * LeastOfEach, as a product of any other period is passed over there.
 */
const texts = {
  30: {
    label: 'earn.locked.top_up.error.bottom_sheet.30.label',
    amount: 'earn.locked.top_up.error.bottom_sheet.30.amount',
    rupiah: 'earn.\u200blocked.\u200btop_\u200bup.\u200berror.\u200bbottom_\u200bsheet.\u200b30\u200b.\u200brupiah',
  },
  90: {
    label: 'earn.locked.top_up.error.bottom_sheet.90.label',
    amount: 'earn.locked.top_up.error.bottom_sheet.90.amount',
    rupiah: 'earn.locked.top_up.error.bottom_sheet.90.rupiah',
  },
};

/** The smallest amount for each period, side by side. */
function LeastOfEach({ products, currencyGroup }: { products: EarnAssetProduct[]; currencyGroup: string }) {
  const { t } = useTranslation();
  const worthOf = useWorthInRupiah(currencyGroup);
  // The fixed list sets the order, 30 before 90, however the products are sorted. A period without
  // a product yields an empty array and so drops out: with only a 90 day product, shown has one
  // entry, which is centred below instead of pushed to an edge.
  const shown = ([30, 90] as const).flatMap((days) => {
    const product = products.find(({ period }) => period === days);
    return product ? [{ days, least: bn(product.data.min_acquiring_balance) }] : [];
  });
  // The amount's placeholder carries the period in its name, such as locked30_min_balance, so it
  // has to match the text chosen for the same days.
  return (
    <>
      <Text color="inkSecondary" textAlign="center" mt="xs">
        {t('earn.locked.top_up.error.bottom_sheet.desc')}
      </Text>
      <Box flexDirection="row" justifyContent={shown.length > 1 ? 'space-between' : 'center'} mt="m">
        {shown.map(({ days, least }, index) => (
          <Box key={days} alignItems={shown.length === 1 ? 'center' : index ? 'flex-end' : 'flex-start'}>
            <Text variant="label12" color="inkTertiary">
              {t(texts[days].label)}
            </Text>
            <Text fontFamily="Inter-SemiBold">
              {t(texts[days].amount, { [`locked${days}_min_balance`]: `${currencyGroup} ${least.toFormat()}` })}
            </Text>
            <Text variant="label12" color="inkSecondary">
              {t(texts[days].rupiah, { fiat: worthOf(least) })}
            </Text>
          </Box>
        ))}
      </Box>
    </>
  );
}
