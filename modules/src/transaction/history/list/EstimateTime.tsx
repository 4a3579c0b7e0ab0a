/*
 * Shows a pressable line of help text that opens a popup with the usual transfer times. Every text
 * and time is a translation: nothing is fetched or calculated, and no state is kept between
 * presses.
 */
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { PopupService } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { Box, MarkedText, TouchableHighlight } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';

/** Above the history: when crypto that somebody misses will be there. */
export function EstimateTime() {
  const { t } = useTranslation();
  // The popup only informs, so it has no cancel button and its result is not awaited. The row for
  // other wallets has no value because it serves as a heading for the two rows after it.
  const handleShowEstimateTimeDetail = () =>
    void PopupService.show({
      title: t('home.transfer_time_popup.title'),
      confirmText: t('home.transfer_time_popup.button'),
      showCancel: false,
      description: (
        <Box alignSelf="stretch">
          <LabelValue
            isLabelBold
            label={t('home.transfer_time_popup.desc_dovra')}
            value={t('home.transfer_time_popup.desc_dovra_time')}
          />
          <LabelValue isLabelBold label={t('home.transfer_time_popup.desc_other_wallet')} />
          <LabelValue
            label={t('home.transfer_time_popup.desc_btc')}
            value={t('home.transfer_time_popup.desc_btc_time')}
          />
          <LabelValue
            label={t('home.transfer_time_popup.desc_other_asset')}
            value={t('home.transfer_time_popup.desc_other_asset_time')}
          />
        </Box>
      ),
    });
  // The whole line is the touch target, padding included, and not just the part that is coloured
  // like a link.
  return (
    <TouchableHighlight
      borderRadius="none"
      px="m"
      py="s"
      onPress={handleShowEstimateTimeDetail}
      {...createTestProps('btn-read-more')}
    >
      <MarkedText
        variant="label12"
        color="inkTertiary"
        i18nKey="history.label.receive_token_helper"
        marks={['plain', { color: 'productPrimary' }]}
      />
    </TouchableHighlight>
  );
}
