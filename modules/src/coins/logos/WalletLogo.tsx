import { Box } from 'packages/tessel-ui';
import { type ComponentProps, memo, useMemo } from 'react';
import type { SupportedCurrency } from '../catalogue/api';
import { useQueryWallet } from '../catalogue/queries';
import { CachedSVG } from './CachedSVG';
import { DefaultTokenLogo } from './DefaultTokenLogo';

export const RUPIAH_COLOR = '#B13932';

type LogoProps = Partial<Omit<ComponentProps<typeof CachedSVG>, 'url' | 'color'>> & {
  /** A white disc, for drawings that are no full circle themselves. */
  useBackgroundWhite?: boolean;
};

type Drawn = LogoProps & {
  code: string | undefined;
  logo: string | undefined;
  color: string | undefined;
  /** How far the disc stays inside the box. */
  inset?: number;
};

const Logo = memo(function Logo({
  code,
  logo,
  color,
  inset = 2,
  width = 32,
  height = 32,
  useBackgroundWhite = true,
  ...props
}: Drawn) {
  const disc = { position: 'absolute', top: inset, bottom: inset, left: inset, right: inset } as const;
  const size = { width, height };
  return (
    <Box {...size}>
      {logo ? (
        <CachedSVG
          {...props}
          {...size}
          url={logo}
          color={code === 'IDR' ? RUPIAH_COLOR : color}
          // Alone it would glare in the dark.
          behind={useBackgroundWhite && <Box {...disc} borderRadius="full" bg="staticLight" />}
        />
      ) : (
        props.fallback
      )}
    </Box>
  );
});

/** The logo of a currency by its code; nothing for one that isn't listed. */
export const WalletLogoByCurrencyGroup = memo(function WalletLogoByCurrencyGroup({
  currencyGroup,
  ...props
}: LogoProps & { currencyGroup: string }) {
  const wallet = useQueryWallet({ currencyGroup });
  return wallet?.logo ? <Logo {...props} code={currencyGroup} logo={wallet.logo} color={wallet.color} /> : null;
});

export const WalletLogo = ({ wallet, ...props }: LogoProps & { wallet?: Pick<SupportedCurrency, 'currencyGroup'> }) => (
  <WalletLogoByCurrencyGroup {...props} currencyGroup={wallet?.currencyGroup ?? ''} />
);

/** The logo of a currency whose record is at hand. */
export const WalletLogoV2 = ({
  data: { logo, color, currency_group },
  ...props
}: LogoProps & { data: { logo?: string; color?: string; currency_group: string } }) =>
  logo ? <Logo {...props} code={currency_group} logo={logo} color={color} /> : null;

/** The logo of an asset of any wallet. Its place is always kept, and a plain one stands in for what is missing. */
export function WalletOverviewAssetLogo({
  assetProperties,
  symbol,
  width = 24,
  height = 24,
  ...props
}: LogoProps & { assetProperties?: { logo?: string; color?: string }; symbol: string }) {
  const fallback = useMemo(() => <DefaultTokenLogo width={width} height={height} />, [width, height]);
  const { logo, color } = assetProperties ?? {};
  return <Logo {...props} {...{ code: symbol, logo, color, width, height, fallback }} inset={0} />;
}
