/*
 * Fits the shared earn bar to the flexible product of one asset. The product's information
 * supplies the maintenance state, the precision and the smallest balance that earns interest.
 * Customers with a balance go on to the top-up page; for the others a bottom sheet names that
 * smallest amount, with its worth in rupiah, and offers the purchase.
 */
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { BottomSheetService, MarkedText } from 'packages/tessel-ui';
import { formatNumber } from 'packages/utils/formatAmount';
import { useWorthInRupiah } from '../amount/useWorthInRupiah';
import { useFlexiEarnWalletInformation } from '../products';
import { BuyFirstSheet } from './BuyFirstSheet';
import { EarnWalletDetailBottomFloat } from './EarnWalletDetailBottomFloat';

export function EarnWalletDetailFlexibleBottomFloat({ currencyGroup }: { currencyGroup: string }) {
  const { t } = useTranslation();
  // Undefined until the product is known. Until then there is no maintenance notice, and the
  // missing precision makes the bar fall back on its own default.
  const { data: flexible } = useFlexiEarnWalletInformation(currencyGroup);
  // The hook only prepares the handler; nothing opens before the press. An unknown minimum is
  // passed on as '0'.
  const offerPurchase = useZeroBalancePopup({ currencyGroup, minBalance: flexible?.minBalance ?? '0' });
  // Both maintenance texts take the asset under the name tokenType, unlike the sheet's texts,
  // which call it currency.
  const named = { tokenType: currencyGroup };
  return (
    <EarnWalletDetailBottomFloat
      ctaText={t('earn.flexi.cta.top_up')}
      currencyGroup={currencyGroup}
      isFlexiEarn
      maintenance={
        flexible?.isMaintenance
          ? { title: t('earn.maintenance.title', named), text: t('earn.maintenance.desc', named) }
          : undefined
      }
      onNavigateToTopupPage={() => void navigationService.push('EarnWalletTopupScreen', { currencyGroup })}
      onZeroBalancePress={offerPurchase}
      precision={flexible?.token?.data.precision}
      testID="btn-earn-topup"
    />
  );
}

/** Names the least that earns interest to who has nothing of the asset. */
function useZeroBalancePopup({ currencyGroup, minBalance }: { currencyGroup: string; minBalance: string | number }) {
  const { t } = useTranslation();
  // Hooks can't run inside the press handler, so the conversion is fetched here and merely called
  // in the sheet.
  const worthOf = useWorthInRupiah(currencyGroup);
  // The handler keeps the minimum and the conversion of the render it was made in, so a sheet that
  // is already open isn't given later ones.
  return () =>
    void BottomSheetService.show({
      // The amount and its worth come from the same minBalance, so the two figures in the text
      // belong together.
      renderContent: ({ close }) => (
        <BuyFirstSheet
          close={close}
          currencyGroup={currencyGroup}
          title={t('earn.top_up.no_balance.popup.title', { currency: currencyGroup })}
        >
          <MarkedText
            i18nKey="earn.insufficient_balance.bottom_sheet.desc"
            values={{ amount: formatNumber(minBalance), currency: currencyGroup, fiat: worthOf(minBalance) }}
            marks={['plain', 'strong']}
            textAlign="center"
            mt="xs"
          />
        </BuyFirstSheet>
      ),
    });
}
