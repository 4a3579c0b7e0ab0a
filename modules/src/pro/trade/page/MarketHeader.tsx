import { DrawerActions, useNavigation } from '@react-navigation/native';
import { ProAssetLogo } from 'modules/pro/core/logos/public';
import { ProWatchlistCategory, ProWatchlistToggle } from 'modules/pro/markets/public';
import { useTranslation } from 'packages/i18n';
import { ChevronDown } from 'packages/icons/ChevronDown';
import { EllipsisVertical } from 'packages/icons/EllipsisVertical';
import { Box, IconButton, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { TRADE_HEADER_TEST_LABELS } from '../testIds';
import { assetsOf } from './useTradeSymbols';

export const MARKET_HEADER_HEIGHT = 56;

type Props = {
  /** Left out where a link has named none of ours: nobody may write into our page that way. */
  symbol?: string;
  openMenu?: () => void;
};

/** Names the market, and leads to all others. */
export function MarketHeader({ symbol, openMenu }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const navigation = useNavigation();
  const { base, quote } = assetsOf(symbol ?? '');
  return (
    <Box flexDirection="row" alignItems="center" height={MARKET_HEADER_HEIGHT} pl="m" pr="xxxs">
      <TouchableOpacity
        flexDirection="row"
        alignItems="center"
        gap="xs"
        flexShrink={1}
        minHeight={44}
        onPress={() => navigation.dispatch(DrawerActions.openDrawer())}
        testID={TRADE_HEADER_TEST_LABELS.BTN_DRAWER}
        accessibilityLabel={t('pro.trade.market.change.label')}
      >
        {symbol && <ProAssetLogo symbol={base} width={24} height={24} />}
        <Text variant="h3" numberOfLines={1} flexShrink={1} testID="lbl-market">
          {symbol ? `${base}/${quote}` : t('pro.market.header')}
        </Text>
        <ChevronDown width={16} height={16} color={colors.inkSecondary} aria-hidden />
      </TouchableOpacity>
      <Box flex={1} />
      {symbol && openMenu && (
        <>
          <ProWatchlistToggle category={ProWatchlistCategory.SPOT} symbol={symbol} />
          <IconButton
            onPress={openMenu}
            testID={TRADE_HEADER_TEST_LABELS.BTN_MENU}
            accessibilityLabel={t('pro.trade.menu.label')}
          >
            <EllipsisVertical color={colors.inkPrimary} />
          </IconButton>
        </>
      )}
    </Box>
  );
}
