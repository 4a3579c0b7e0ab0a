import { Icon, type IconProps } from 'packages/icons/Icon';

/** A card with a few lines and a heart, for a greeting without a picture. */
export const MessageIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M4 6.5A2.5 2.5 0 0 1 6.5 4h11A2.5 2.5 0 0 1 20 6.5v8a2.5 2.5 0 0 1-2.5 2.5H11l-4 3.5V17h-.5A2.5 2.5 0 0 1 4 14.5zM12 13.5l-2.6-2.5a1.5 1.5 0 0 1 2.1-2.1l.5.5.5-.5a1.5 1.5 0 0 1 2.1 2.1z"
  />
);
