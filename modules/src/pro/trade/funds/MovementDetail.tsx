/*
 * Provides the frame and the content for pages about a single movement of money. MovementPage
 * takes a query's state and shows a loader, an error or a scrolling page; what stands on it comes
 * from its children function. MovementDetail draws the amount with its present worth in rupiah
 * above further rows, and StatusValue a coloured dot with a text. MovementDetail brings no
 * scrolling or loading of its own.
 */
import { useNavigation } from '@react-navigation/native';
import { isIndonesianRupiah, K_MARKET_PAIR_IDRT, useProStore } from 'modules/pro/core/public';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import type { QueryState } from 'packages/network';
import { Box, Text, useNavigationHeader } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import { bn } from 'packages/utils/bn';
import type { ReactNode } from 'react';
import { CircleV2 } from '../orders/CircleV2';

type Props = {
  title: string;
  asset: string;
  amount: string;
  ids: { title: string; amount: string };
  children: ReactNode;
};

/** A page about money that has moved, which may still have to be asked for. */
export function MovementPage<Movement>({
  of,
  children,
}: {
  /**
   * Null is an answer too: the query succeeded but found no movement. It is treated like a
   * failure, with a way to ask again.
   */
  of: QueryState<Movement | null>;
  children: (movement: Movement) => ReactNode;
}) {
  // The header stays without a title, as the heading is part of the content.
  useNavigationHeader({ navigation: useNavigation(), title: '' });
  // Serves both cases: after an error Section passes its own retry, and for an empty answer the
  // query's refetch is used.
  const failed = (retry?: () => unknown) => <BasicErrorView retry={retry} />;
  return (
    <ScreenContainer safeAreaTop={false}>
      <Section of={of} loading={<LoadingCircle style={{ flex: 1 }} />} failed={failed} empty={failed(of.refetch)}>
        {(movement) =>
          movement && (
            <StyledScrollView bounces={false} contentContainerStyle={{ padding: 16 }}>
              {children(movement)}
            </StyledScrollView>
          )
        }
      </Section>
    </ScreenContainer>
  );
}

/** How much has moved, what that is worth at this moment, and all that there is to say about it. */
export function MovementDetail({ title, asset, amount, ids, children }: Props) {
  // Picks the price alone out of the store, so the worth follows the market while the page is
  // open. It is undefined for an asset without a rupiah pair.
  const price = useProStore(({ market }) => market.market.get(`${asset}-${K_MARKET_PAIR_IDRT}`)?.price);
  // Rupiah count as themselves and need no price. Otherwise a price of 1000 and an amount of 0.5
  // give "Rp 500", rounded to whole rupiah. Without a price there is a dash; an amount of 0 still
  // gives "Rp 0", because a decimal object is truthy even at zero.
  const worth = isIndonesianRupiah(asset) ? bn(amount) : price && bn(price).times(amount);
  return (
    <>
      <Box alignItems="center" gap="xxs" mb="xxxl">
        <Text variant="label14" color="inkSecondary" accessibilityRole="header" testID={ids.title}>
          {title}
        </Text>
        <Text variant="h1" numberOfLines={1} adjustsFontSizeToFit testID={ids.amount}>
          {`${asset} ${bn(amount).toFormat()}`}
        </Text>
        <Text variant="label14" color="inkTertiary">
          {worth ? `Rp ${worth.dp(0).toFormat()}` : '-'}
        </Text>
      </Box>
      {children}
    </>
  );
}

/**
 * Aligned to the right end, to suit the value side of a row.
 */
export const StatusValue = ({ color, text }: { color: ColorToken; text: string }) => (
  <Box flexDirection="row" alignItems="center" justifyContent="flex-end" gap="xxs">
    <CircleV2 primaryColor={color} />
    <Text variant="label14">{text}</Text>
  </Box>
);
