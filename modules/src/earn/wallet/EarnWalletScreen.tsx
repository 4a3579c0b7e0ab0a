/*
 * Lists the assets that the customer holds in earn, the most valuable first, under a header with
 * the total value and the total interest. One query feeds it all: the screen sorts a copy of its
 * assets for the rows, Totals adds up the same assets, and each row looks up its wallet for name,
 * logo and symbol. Pressing a row opens the asset's detail screen on the tab that suits what is
 * held.
 */
import { useNavigation } from '@react-navigation/native';
import { FormattedBalanceText, formatRupiah, useQueryWallet, WalletLogo } from 'modules/coins/public';
import { DynamicFontSizeText } from 'modules/shared/controls/DynamicFontSizeText';
import { Bullets } from 'modules/shared/rows/Bullets';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { PopupService, ScreenContainer } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { HelpOutline } from 'packages/icons';
import { Box, Cell, Separator, Text, TouchableOpacity, useNavigationHeader } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { type EarnAssetWithBalance, useEarnAssetsWithBalance } from '../balances';
import { EarnBottomTabBar } from '../landing/EarnBottomTabBar';
import { isLockedEarn } from '../productTypes';

/**
 * Words for the kinds of holding in a row: types of "earn" and "locked" read "Flexible & Locked".
 * A locked holding is found under plain "locked" here, without a number of days.
 */
const kinds: Partial<Record<string, string>> = { earn: 'Flexible', locked: 'Locked' };

/**
 * Adds up only when every figure is known: 10 and 5 give 15, but 10 and undefined give undefined,
 * because a partial sum would pass for the real total. An empty list gives 0.
 */
const sum = (figures: (EarnAssetWithBalance['fiatBalance'] | undefined)[]) =>
  figures.every((figure) => figure !== undefined)
    ? figures.reduce((total, figure) => total.plus(figure), bn(0))
    : undefined;

/** Everything that the customer has in earn. */
export default function EarnWalletScreen() {
  const { t } = useCommonProps();
  const assets = useEarnAssetsWithBalance();
  useNavigationHeader({ navigation: useNavigation(), title: t('earn.header') });
  // Copied first, since sort works in place and would reorder the data held by the query. An asset
  // without a fiat value counts as 0: values of 50, none and 200 come out as 200, 50, none. The
  // last fallback is for comparedTo, which returns null when a value is not a number.
  const rows =
    assets.data &&
    [...assets.data].sort((one, other) => (other.fiatBalance ?? bn(0)).comparedTo(one.fiatBalance ?? 0) ?? 0);
  const list = useListOf(assets, {
    loading: (
      <Box p="m">
        <RowShapes length={5} />
      </Box>
    ),
    empty: <EmptyState title={t('earn.landing_asset.empty.title')} text={t('earn.landing_asset.empty.desc')} />,
  });
  // The list's own props are spread first, so the sorted rows win over any data among them. Until
  // there are rows, the header is left out as well.
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledFlatList
        {...list}
        data={rows}
        keyExtractor={({ asset_name }) => asset_name}
        ListHeaderComponent={rows && <Totals assets={rows} />}
        ItemSeparatorComponent={Separator}
        renderItem={({ item }) => <EarnBalanceItemCard balance={item} />}
      />
      <EarnBottomTabBar screen="EarnWalletScreen" />
    </ScreenContainer>
  );
}

function Totals({ assets }: { assets: EarnAssetWithBalance[] }) {
  const { colors, t } = useCommonProps();
  // Total and interest are summed separately, so one can show "-" while the other has a figure. A
  // total of zero is still an object and therefore truthy, so it is shown as an amount and not as
  // "-".
  const total = sum(assets.map(({ fiatBalance }) => fiatBalance));
  const interest = sum(assets.map(({ interestBalance }) => interestBalance));
  // The zero-width spaces are part of the translation keys, which have to match character by
  // character.
  const explain = () =>
    void PopupService.show({
      title: t('earn.landing.total_interest.label'),
      children: (
        <Bullets
          of={[
            t('earn.\u200btotal_\u200binterest.\u200bhelper.desc1'),
            t('earn.\u200btotal_\u200binterest.\u200bhelper.desc2'),
          ]}
        />
      ),
      showCancel: false,
    });
  // Rounding to whole rupiah happens only here, after adding up: 0.4 and 0.4 count as 0.8, where
  // rounding each asset first would lose both.
  return (
    <Box px="m" py="l">
      <Text variant="label14" color="inkTertiary">
        {t('earn.total_balance.label')}
      </Text>
      <DynamicFontSizeText text={total ? formatRupiah(total.dp(0)) : '-'} variant="h36" testID="lbl-earn-total" />
      <TouchableOpacity flexDirection="row" alignItems="center" gap="xxs" mt="xs" hitSlop={12} onPress={explain}>
        <Text variant="label14" color="inkSecondary">
          {t('earn.landing.total_interest.label')}
        </Text>
        <Text variant="label14" fontFamily="Inter-SemiBold">
          {interest ? formatRupiah(interest.dp(0)) : '-'}
        </Text>
        <HelpOutline width={16} height={16} color={colors.inkTertiary} aria-hidden />
      </TouchableOpacity>
    </Box>
  );
}

function EarnBalanceItemCard({ balance }: { balance: EarnAssetWithBalance }) {
  const { navigationService } = useCommonProps();
  // An asset that comes without a balance is shown with 0.
  const { asset_name, balances = '0', fiatBalance, types } = balance;
  const wallet = useQueryWallet({ currencyGroup: asset_name });
  // Without a wallet there is no name, symbol or target for the press, so the row stays empty.
  // Totals still counts the asset.
  if (!wallet) return null;
  const { currencyGroup, name, currencySymbol } = wallet;
  // Locked wins when an asset has both kinds: "earn" with "locked" opens the locked tab.
  const initialTab = types.some(isLockedEarn) ? 'locked_earn' : 'earn';
  return (
    <Cell
      icon={<WalletLogo wallet={wallet} />}
      title={name}
      description={types.map((type) => kinds[type] ?? '').join(' & ')}
      value={
        <Box alignItems="flex-end">
          <FormattedBalanceText variant="label14" value={String(balances)} prefix={currencySymbol} />
          <Text variant="label12" color="inkTertiary">
            {fiatBalance ? formatRupiah(fiatBalance.dp(0)) : ''}
          </Text>
        </Box>
      }
      onPress={() => void navigationService.push('EarnWalletDetailScreenV2', { currencyGroup, initialTab })}
      testIDProps={{ cell: `btn-earn-${currencyGroup}` }}
    />
  );
}
