/*
 * Draws a small icon that opens the trading help on the given page. It shows no text, so a screen
 * reader gets the label joined with a translated help text. The icon is 12 wide, and a hit slop of
 * 12 on either side lets a finger hit 36.
 */
import { openTradeHelp, type TradeHelpPage } from 'modules/pro/trade/public';
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons/HelpOutline';
import { TouchableOpacity, useTheme } from 'packages/tessel-ui';

type Props = { initialPage: TradeHelpPage /** What it explains. */; label: string };

/** Opens the help for trading on one of its pages. */
export function PerpsTradeHelpIcon({ initialPage, label }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <TouchableOpacity
      hitSlop={12}
      onPress={() => openTradeHelp(initialPage)}
      accessibilityLabel={`${label}: ${t('pro.order_form.help.label')}`}
    >
      <HelpOutline width={12} height={12} color={colors.inkSecondary} />
    </TouchableOpacity>
  );
}
