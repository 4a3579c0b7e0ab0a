/*
 * A header button that opens a bottom sheet with the shareable picture of one trade. It doesn't
 * check the record itself: the detail screen shows it only for trades that succeeded. The icon has
 * no text, hence the accessibility label.
 */
import type { TransactionRecord } from 'modules/records/public';
import { TransactionDetailShareBottomSheet } from 'modules/trade/share/public';
import { useTranslation } from 'packages/i18n';
import { ShareAlternative } from 'packages/icons';
import { BottomSheetService, IconButton, useTheme } from 'packages/tessel-ui';

/** Makes a picture of a trade for friends. */
export function ShareButton({ transaction }: { transaction: TransactionRecord }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const share = () =>
    void BottomSheetService.show({
      renderContent: () => <TransactionDetailShareBottomSheet transaction={transaction} />,
    });
  return (
    <IconButton accessibilityLabel={t('general.label.share_image')} onPress={share}>
      <ShareAlternative color={colors.inkPrimary} />
    </IconButton>
  );
}
