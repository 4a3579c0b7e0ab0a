import { DrawerActions, useNavigation } from '@react-navigation/native';
import { ProAssetLogo } from 'modules/pro/core/logos/public';
import { type ProWatchlistCategory, ProWatchlistToggle } from 'modules/pro/markets/public';
import { ShrinkingText } from 'modules/shared/controls/ShrinkingText';
import { useTranslation } from 'packages/i18n';
import { ChevronDown } from 'packages/icons/ChevronDown';
import { EllipsisVertical } from 'packages/icons/EllipsisVertical';
import { Box, IconButton, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { memo, type ReactNode } from 'react';
import { TRADE_HEADER_TEST_LABELS } from '../testIds';

export const MARKET_HEADER_HEIGHT = 56;

type Props = {
  /** The coin whose logo stands before the name. */
  asset?: string;
  /** Left out where a link has named none of ours: nobody may write into our page that way. */
  title?: ReactNode;
  /** In small below the name. */
  note?: ReactNode;
  /** Whose star it is. */
  star?: { category: ProWatchlistCategory; symbol: string };
  openMenu?: () => void;
  hasLine?: boolean;
  /** Before the star. */
  children?: ReactNode;
};

/** The top of a market's page: names it, and leads to all others. */
export function MarketBar({ asset, title, note, star, openMenu, hasLine = false, children }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const navigation = useNavigation();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      height={MARKET_HEADER_HEIGHT}
      pl="m"
      pr="xxxs"
      borderBottomWidth={1}
      borderColor={hasLine ? 'outline' : 'canvasPrimary'}
    >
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
        {asset && <ProAssetLogo symbol={asset} width={24} height={24} />}
        <Box flexShrink={1}>
          <ShrinkingText variant="h3" testID="lbl-market">
            {title ?? t('pro.market.header')}
          </ShrinkingText>
          {note}
        </Box>
        <ChevronDown width={16} height={16} color={colors.inkSecondary} aria-hidden />
      </TouchableOpacity>
      <Box flex={1} />
      {children}
      {star && <ProWatchlistToggle {...star} />}
      {openMenu && <MenuButton onPress={openMenu} />}
    </Box>
  );
}

/** The same for each market. */
const MenuButton = memo(function MenuButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <IconButton
      onPress={onPress}
      testID={TRADE_HEADER_TEST_LABELS.BTN_MENU}
      accessibilityLabel={t('pro.trade.menu.label')}
    >
      <EllipsisVertical color={colors.inkPrimary} />
    </IconButton>
  );
});
