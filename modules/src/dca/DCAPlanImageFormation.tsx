import { useQueryWalletByCurrencyId, WalletLogoV2 } from 'modules/coins/public';
import { Box } from 'packages/tessel-ui';
import type { ViewStyle } from 'react-native';
import type { DCAAllocation } from './records';

/** A ring in the colour of the page parts a logo from the one that it overlaps. */
const ring = { padding: 2 };

/** How the logos of a basket lie in the place of one, by their number. */
const formations: Record<number, { size: number; places: ViewStyle[] }> = {
  2: {
    size: 20,
    places: [
      { left: -2, top: -2, zIndex: 1, ...ring },
      { bottom: 0, right: 0 },
    ],
  },
  3: {
    size: 18,
    places: [
      { left: 0, top: 0 },
      { right: -2, top: -2, zIndex: 1, ...ring },
      { bottom: -2, right: 5, zIndex: 2, ...ring },
    ],
  },
  4: {
    size: 16,
    places: [
      { left: 0, top: 0 },
      { right: 0, top: 0 },
      { left: 0, bottom: 0 },
      { right: 0, bottom: 0 },
    ],
  },
};

/** The logo of a plan's asset, or those of the first four in the same place. */
export function DCAPlanImageFormation({ assets }: { assets: DCAAllocation[] }) {
  const shown = assets.slice(0, 4);
  const formation = formations[shown.length];
  return (
    <Box width={32} height={32} aria-hidden>
      {shown.map(({ id }, index) =>
        formation ? (
          <Box key={id} position="absolute" bg="canvasPrimary" borderRadius="full" style={formation.places[index]}>
            <AssetLogo id={id} size={formation.size} />
          </Box>
        ) : (
          <AssetLogo key={id} id={id} size={32} />
        ),
      )}
    </Box>
  );
}

function AssetLogo({ id, size }: { id: number; size: number }) {
  const wallet = useQueryWalletByCurrencyId({ currencyId: String(id) });
  if (!wallet) return null;
  return <WalletLogoV2 data={{ ...wallet, currency_group: wallet.currencyGroup }} width={size} height={size} />;
}
