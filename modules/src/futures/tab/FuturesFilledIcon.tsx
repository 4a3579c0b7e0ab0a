import { Icon, type IconProps } from 'packages/icons/Icon';

/** The futures icon while its tab is open. */
export const FuturesFilledIcon = (props: IconProps) => (
  <Icon
    {...props}
    solid="M7 2H17a4 4 0 0 1 4 4V18a4 4 0 0 1-4 4H7a4 4 0 0 1-4-4V6A4 4 0 0 1 7 2zm9 4.5H12.75a1 1 0 0 0 0 2h1.4l-1.68 1.81-.76-.77a1 1 0 0 0-1.42 0L7.54 12.29a1 1 0 0 0 1.42 1.42L11 11.66l.79.8a1 1 0 0 0 1.44-.03L15 10.53a1 1 0 0 0 2-.03v-3a1 1 0 0 0-1-1zM9 15.75h6a1 1 0 0 1 0 2H9a1 1 0 0 1 0-2z"
  />
);
