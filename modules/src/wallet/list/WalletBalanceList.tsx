/*
 * Shows the customer's wallets under a given head, a search field and a switch for zero balances.
 * The switch state comes from useHideZeroBalance and decides whether the full list or the one
 * filtered by withoutZeros reaches WalletRows. With the switch off, a list that is still undefined
 * goes on unchanged, and WalletRows then draws placeholders.
 */
import { useScrollToTop } from '@react-navigation/native';
import {
  useQueryWalletBalanceList,
  useVisibleBalanceCurrencies,
  type WalletBalanceListItem,
} from 'modules/coins/public';
import { Switch } from 'modules/shared/controls/Switch';
import { useTranslation } from 'packages/i18n';
import { Search } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { type ComponentProps, type ReactElement, useRef } from 'react';
import type { FlatList } from 'react-native';
import { useHideZeroBalance } from './useHideZeroBalance';
import { WalletRows } from './WalletRows';
import { withoutZeros } from './withoutZeros';

type Props = Pick<ComponentProps<typeof WalletRows>, 'refreshControl'> & {
  /** Scrolls away with the rows. */
  head: ReactElement;
};

/** All currencies with what the customer has of them, or only those that they hold. */
export function WalletBalanceList({ head, refreshControl }: Props) {
  const list = useRef<FlatList<WalletBalanceListItem>>(null);
  // Pressing the tab that is already open scrolls the list back up; for that the ref must reach
  // the list itself, which WalletRows sees to by passing its remaining props on.
  useScrollToTop(list);
  const [hidesZero, setHidesZero] = useHideZeroBalance();
  const { data: wallets, isError } = useQueryWalletBalanceList();
  // Used by the filter alone; with the switch off it has no effect on the rows.
  const { data: held } = useVisibleBalanceCurrencies();
  return (
    <WalletRows
      ref={list}
      wallets={hidesZero ? withoutZeros({ wallets, held, isError }) : wallets}
      isError={isError}
      refreshControl={refreshControl}
      ListHeaderComponent={
        <>
          {head}
          <ListHeader hidesZero={hidesZero} onToggle={setHidesZero} />
        </>
      }
    />
  );
}

/**
 * Holds no state: it shows hidesZero and reports a change through onToggle, which sets the value
 * that the list filters by. The search field is only a link that opens WalletSearchScreen, so
 * nothing is typed here.
 */
function ListHeader({ hidesZero, onToggle }: { hidesZero: boolean; onToggle: (next: boolean) => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const label = t('wallet.button.hidebalance');
  return (
    <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="s" px="m" py="xs">
      <TouchableOpacity
        flexGrow={1}
        flexBasis={120}
        flexDirection="row"
        alignItems="center"
        gap="s"
        height={40}
        px="s"
        borderRadius="s"
        bg="canvasSecondary"
        accessibilityRole="link"
        onPress={() => void navigationService.navigate('WalletSearchScreen')}
        testID="input-search-asset"
      >
        <Search width={22} height={22} color={colors.inkTertiary} />
        <Text variant="label14" color="inkTertiary" numberOfLines={1}>
          {t('settings.addressbook.placeholder')}
        </Text>
      </TouchableOpacity>
      <Text variant="label12" fontFamily="Inter-SemiBold" color={hidesZero ? 'productPrimary' : 'inkTertiary'}>
        {label}
      </Text>
      <Switch value={hidesZero} onChange={onToggle} aria-label={label} testID="toggleHide0Balance" />
    </Box>
  );
}
