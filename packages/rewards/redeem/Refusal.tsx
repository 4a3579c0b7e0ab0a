/*
 * Shows the reason for a refused voucher code and, where the answer carries a link to terms, a
 * button that opens them in a web view. Both come from the one error passed in, and nothing is
 * kept here.
 */
import { BrowserLink } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { ChevronRight } from 'packages/icons';
import { type ApiError, explain } from 'packages/network';
import { Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';

/** Why a code was refused and, where only some may redeem it, the page that says who. */
export function Refusal({ of: refusal }: { of: ApiError }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The error's type does not describe this data, hence the cast. A refusal with no response, no
  // data or no link gives undefined, and then only the reason is drawn.
  const terms = (refusal.response?.data?.data as { tnc_link?: string } | undefined)?.tnc_link;
  return (
    <>
      <Text variant="label12" color="alertDanger" mt="xs" aria-live="polite" testID="lbl-voucher-refusal">
        {explain(refusal)}
      </Text>
      {terms ? (
        <TouchableOpacity
          flexDirection="row"
          alignItems="center"
          alignSelf="flex-start"
          gap="xxxs"
          mt="xs"
          hitSlop={12}
          accessibilityRole="link"
          onPress={() => void BrowserLink.openWebView(terms)}
          testID="btn-voucher-terms"
        >
          <Text variant="label12" fontFamily="Inter-SemiBold" color="productPrimary">
            {t('reward.voucher.error.eligible.cta')}
          </Text>
          <ChevronRight width={16} height={16} color={colors.productPrimary} aria-hidden />
        </TouchableOpacity>
      ) : null}
    </>
  );
}
