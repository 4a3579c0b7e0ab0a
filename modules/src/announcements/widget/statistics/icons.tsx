import { Icon, type IconProps } from 'packages/icons/Icon';

/** A rising line in a frame. */
export const MarketStatsIcon = (props: IconProps) => (
  <Icon
    token="productPrimary"
    width={16}
    height={16}
    viewBox="0 0 16 16"
    {...props}
    line="M3.500 1.500h9a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2h-9a2 2 0 0 1-2-2v-9a2 2 0 0 1 2-2zM4.500 10l2.500-2.800 2 1.800 2.800-3.500"
  />
);

/** Stands for the coins in circulation, a part of the largest supply. */
export const SupplyIcon = (props: IconProps) => (
  <Icon
    token="productPrimary"
    width={17}
    height={16}
    viewBox="0 0 17 16"
    {...props}
    line="M7.500 2.500a6 6 0 1 0 6.500 6.500H7.500zM10.500 1.500a5.500 5.500 0 0 1 4.500 4.500h-4.500z"
  />
);

/** Stands for the largest supply that there will ever be. */
export const MaxSupplyIcon = (props: IconProps) => (
  <Icon
    token="productPrimary"
    width={17}
    height={16}
    viewBox="0 0 17 16"
    {...props}
    line="M8.500 1.500a6.500 6.500 0 1 1 0 13 6.500 6.500 0 0 1 0-13zM8.500 1.500V8l5 4"
  />
);
