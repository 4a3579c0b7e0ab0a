/*
 * Chooses how the codes of a claimed campaign are offered. A single code can be copied on the
 * spot, while several are summed up in a box that opens a sheet with the whole list.
 */
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, MarkedText, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { VoucherBox } from './VoucherBox';
import { VoucherCode } from './VoucherCode';
import { VoucherCodesBottomSheet } from './VoucherCodesBottomSheet';

type Props = {
  campaignId: number | string;
  codes: string[] | undefined;
  /** The campaign's title. */
  title?: string;
  trackingEvent?: string;
};

/** What a claim has brought: one code to copy, or the way to all of them. */
export function VoucherClipboard({ campaignId, codes = [], title, trackingEvent }: Props) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  // Shared by all the ways to press; without a trackingEvent nothing is logged.
  const report = () => {
    if (trackingEvent) logEvent(trackingEvent, { campaignID: campaignId });
  };
  // An empty or absent list ends up here as well, and VoucherCode then gets undefined as its code.
  if (codes.length <= 1) return <VoucherCode code={codes[0]} onPress={report} />;

  // Opening the sheet is reported once, and the sheet gets the same callback for presses on its
  // codes, so one visit can log several events.
  const showAll = () => {
    report();
    void BottomSheetService.show({
      renderContent: () => <VoucherCodesBottomSheet codes={codes} title={title} onPressCode={report} />,
    });
  };
  return (
    <VoucherBox onPress={showAll}>
      <MarkedText
        i18nKey="reward.label.voucher_to_use"
        values={{ count: codes.length }}
        marks={['plain', { color: 'productPrimary' }]}
        variant="label12"
        fontFamily="Inter-SemiBold"
        flex={1}
      />
      <Text variant="label12" fontFamily="Inter-SemiBold" color="productPrimary">
        {t('reward.cta.see_voucher_to_use')}
      </Text>
    </VoucherBox>
  );
}
