/*
 * Shows the total, the ring and one card for each share in a single scrolling list, with the small
 * shares as its footer. Ring and cards share one selection, a currency's code or `OTHERS`, so a
 * press on either marks both. Choosing a listed currency other than the rupiah also brings up the
 * price bar below the list. Scrolling drives a shared value that fades the total into the
 * navigation header.
 */
import { useNavigation } from '@react-navigation/native';
import { BalanceText, formatRupiah, TotalAssetValueHeader, useQueryUserBalanceTotal } from 'modules/coins/public';
import { useEstimationPriceInfoPopups } from 'modules/prices/chart/public';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useRetry } from 'packages/components/states/useRetry';
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons';
import { hasNoAnswer, useGroupQuery } from 'packages/network';
import { Box, Divider, Text, useNavigationHeader, useTheme } from 'packages/tessel-ui';
import { useCallback, useState } from 'react';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { ValueFailed } from '../valueChart/ValueFailed';
import { AllocationRing, OTHERS } from './AllocationRing';
import { PriceBar } from './PriceBar';
import { OthersCard, ShareCard } from './ShareCard';
import { useAllocation } from './useAllocation';

/** The title comes while the total that it repeats scrolls out of sight. */
const FADE = { from: 40, to: 80 };

/** How the customer's wallet is shared out among currencies. */
export default function WalletBalanceAllocationScreen() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const allocation = useAllocation();
  // Tells a first load that is still running from one that has failed, and gives the error view
  // its retry.
  const { hasFailed, retry } = useRetry(allocation);
  const { isRefresh, refetchAll } = useGroupQuery();
  const { show: explainPrices } = useEstimationPriceInfoPopups();
  // The code and not the place: live prices sort the list anew.
  const [selected, select] = useState<string>();

  // A shared value and not React state, so that scrolling doesn't render the whole screen at every
  // step.
  const opacity = useSharedValue(0);
  // Keeps its identity as the shared value does, so a new render, which live prices bring often,
  // doesn't hand the header a new title function.
  const headerTitle = useCallback(() => <Total opacity={opacity} />, [opacity]);
  useNavigationHeader({ navigation: useNavigation(), headerTitle });

  const { data } = allocation;
  // Has to stay below all the hooks, which must run in the same order at each render. After a
  // failure the list is drawn even without data: the ring then shows 'N/A' and the list's empty
  // state offers a retry.
  if (!data && !hasFailed) {
    return (
      <ScreenContainer safeAreaTop={false} alignItems="center" justifyContent="center">
        <LoadingCircle />
      </ScreenContainer>
    );
  }
  // Neither `OTHERS` nor a currency that has shrunk into the small shares is found here, so the
  // bar goes away while the selection itself stays. The rupiah is what prices are given in and has
  // none of its own.
  const hasPrice = selected !== 'IDR' && data?.shares.some(({ code }) => code === selected);
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      <StyledFlatList
        data={data?.shares}
        keyExtractor={({ code }) => code}
        renderItem={({ item: share }) => (
          <ShareCard share={share} isActive={share.code === selected} onPress={() => select(share.code)} />
        )}
        ListHeaderComponent={
          <Box pt="m">
            <TotalAssetValueHeader
              px="m"
              icon={<HelpOutline width={17} height={17} color={colors.inkTertiary} testID="icon-question-mark" />}
              onPressTitle={explainPrices}
            />
            <AllocationRing allocation={data} selected={selected} onSelect={select} />
            <Divider />
            {data?.shares.length ? (
              <Text variant="h3" p="m" accessibilityRole="header" testID="lbl-asset-allocation">
                {t('asset_allocation.title')}
              </Text>
            ) : null}
          </Box>
        }
        ListEmptyComponent={
          hasNoAnswer(allocation) ? (
            <ValueFailed title={t('asset_allocation.error.title')} retry={retry} style={{ paddingVertical: 32 }} />
          ) : (
            <EmptyState title={t('asset_allocation.empty.title')} text={t('asset_allocation.empty.label')} />
          )
        }
        ListFooterComponent={
          data?.others && (
            <OthersCard others={data.others} isActive={selected === OTHERS} onPress={() => select(OTHERS)} />
          )
        }
        contentContainerStyle={{ paddingBottom: 32 }}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        onScroll={({ nativeEvent }) => {
          // At an offset of 60, `past` is 20 of the 40 that the fade takes, which gives an opacity
          // of 0.5.
          const past = nativeEvent.contentOffset.y - FADE.from;
          // The limits matter at both ends: above 40, or when the list is pulled down past its
          // top, the fraction is negative, and below 80 it would grow beyond 1.
          opacity.value = Math.min(1, Math.max(0, past / (FADE.to - FADE.from)));
        }}
        scrollEventThrottle={16}
      />
      {hasPrice && selected && <PriceBar currencyGroup={selected} />}
    </ScreenContainer>
  );
}

function Total({ opacity }: { opacity: SharedValue<number> }) {
  const { t } = useTranslation();
  // Asks for the total itself instead of getting it from the screen, so the title function depends
  // on nothing but the opacity.
  const total = useQueryUserBalanceTotal();
  // Reads the shared value inside the animated style, so the title follows the scrolling without a
  // render.
  const style = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return (
    <Animated.View style={[{ alignItems: 'center' }, style]}>
      <Text variant="label12" color="inkTertiary">
        {t('retail.wallet.total_asset_value.label')}
      </Text>
      <BalanceText enableObfuscation isError={hasNoAnswer(total)} fontFamily="Inter-SemiBold">
        {total.data && formatRupiah(total.data)}
      </BalanceText>
    </Animated.View>
  );
}
