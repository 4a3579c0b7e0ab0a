/*
 * Draws grey rows, 7 unless told otherwise, with a round logo of 32 as in the real market rows.
 */
import { Placeholder, PlaceholderLine, PlaceholderMedia } from 'packages/components/loaders/Placeholder';

/**
 * Stands outside the component so that its type stays the same between renders.
 */
const Logo = () => <PlaceholderMedia size={32} isRound style={{ marginRight: 16 }} />;

/** In the place of markets that are on their way. */
export const SkeletonLoadingMarket = ({ length = 7 }: { length?: number }) =>
  Array.from({ length }, (_, row) => (
    <Placeholder key={row} Left={Logo} style={{ height: 64, alignItems: 'center', paddingHorizontal: 16 }}>
      <PlaceholderLine width={40} />
      <PlaceholderLine width={20} noMargin />
    </Placeholder>
  ));
