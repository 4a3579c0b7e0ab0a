import { useNavigation } from '@react-navigation/native';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { StyledFlatList } from 'modules/shared/screen/lists';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { Section } from 'modules/shared/states/Section';
import { useQueryWallet, WalletLogo } from 'modules/wallet/public';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { useGroupQuery } from 'packages/network';
import { Box, Cell, Pills, Separator, Text, useNavigationHeader } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { useState } from 'react';
import type { EarnProduct } from '../api';
import { isLockedEarn, useQueryEarnMaxYield, useQueryEarnTokensV3 } from '../products';
import { EarnBottomTabBar } from './EarnBottomTabBar';
import { useEarnOnboarding } from './useEarnOnboarding';

type Offer = { code: string; rate: string; isMaintenance: boolean; isPromo: boolean };

/** The best rate of each asset among the products of one kind. */
function offersOf(products: EarnProduct[], isLocked: boolean): Offer[] {
  const offers = new Map<string, Offer>();
  for (const { type, currencies = [] } of products) {
    if (isLockedEarn(type) !== isLocked) continue;
    for (const { asset_name, percentage, is_maintenance, is_promo } of currencies) {
      const known = offers.get(asset_name);
      const isBetter = !known || bn(percentage).gt(known.rate);
      offers.set(asset_name, {
        code: asset_name.toUpperCase(),
        rate: isBetter ? String(percentage) : known.rate,
        isMaintenance: is_maintenance && (known?.isMaintenance ?? true),
        isPromo: is_promo || (known?.isPromo ?? false),
      });
    }
  }
  return [...offers.values()].sort((one, other) => bn(other.rate).comparedTo(one.rate) ?? 0);
}

/** What earns interest, and how much. */
export default function EarnProductScreen() {
  const { route, t } = useCommonProps<'EarnProductScreen'>();
  const products = useQueryEarnTokensV3();
  const { data: best } = useQueryEarnMaxYield();
  const { isRefresh, refetchAll } = useGroupQuery();
  const [isLocked, setIsLocked] = useState(isLockedEarn(route.params?.tabRoute ?? ''));
  const offers = products.data && offersOf(products.data, isLocked);
  useNavigationHeader({ navigation: useNavigation(), title: t('earn.header') });
  useEarnOnboarding();
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledFlatList
        data={offers}
        keyExtractor={({ code }) => code}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        ListHeaderComponent={
          <Box px="m" py="m" gap="m">
            {best !== undefined && (
              <Text variant="h2" accessibilityRole="header">
                {t('earn.landing.title', { apy: bn(best).toFormat() })}
              </Text>
            )}
            <Box flexDirection="row" gap="xs">
              <Pills selected={!isLocked} onPress={() => setIsLocked(false)}>
                {t('earn.flexi.tab')}
              </Pills>
              <Pills selected={isLocked} onPress={() => setIsLocked(true)}>
                {t('earn.locked.tab')}
              </Pills>
            </Box>
            <Text variant="label12" color="inkSecondary">
              {t(isLocked ? 'earn.landing.locked.desc' : 'earn.landing.flexi.desc')}
            </Text>
          </Box>
        }
        ItemSeparatorComponent={Separator}
        renderItem={({ item }) => <OfferRow offer={item} isLocked={isLocked} />}
        ListEmptyComponent={
          <Section
            of={{ ...products, data: offers }}
            loading={
              <Box px="m">
                <RowShapes length={7} />
              </Box>
            }
            failed={(retry) => <BasicErrorView retry={retry} />}
          />
        }
      />
      <EarnBottomTabBar screen="EarnProductScreen" />
    </ScreenContainer>
  );
}

function OfferRow({ offer: { code, rate, isMaintenance, isPromo }, isLocked }: { offer: Offer; isLocked: boolean }) {
  const { navigationService, t } = useCommonProps();
  const wallet = useQueryWallet({ currencyGroup: code });
  if (!wallet) return null;
  const initialTab = isLocked ? 'locked_earn' : 'earn';
  return (
    <Cell
      icon={<WalletLogo wallet={wallet} />}
      title={wallet.name}
      description={isMaintenance ? 'Maintenance' : code}
      value={
        <Text variant="label14" fontFamily="Inter-SemiBold" color={isPromo ? 'inkWarning' : 'inkSuccess'}>
          {t('earn.general_label.interest', { amount: bn(rate).toFormat() })}
        </Text>
      }
      onPress={() => void navigationService.push('EarnWalletDetailScreenV2', { currencyGroup: code, initialTab })}
      testIDProps={{ cell: `btn-earn-${code}` }}
    />
  );
}
