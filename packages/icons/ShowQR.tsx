/*
 * Three rounded squares in the corners and loose strokes in the fourth, like a QR code.
 */
import { Icon, type IconProps } from './Icon';

/**
 * color follows the spread, so a falsy value reaches Icon as null, and usePaint then picks
 * inkPrimary.
 */
export function ShowQR(props: IconProps) {
  return (
    <Icon
      {...props}
      color={props.color || null}
      line="M5.25 4h3.5A1.25 1.25 0 0 1 10 5.25v3.5A1.25 1.25 0 0 1 8.75 10H5.25A1.25 1.25 0 0 1 4 8.75V5.25A1.25 1.25 0 0 1 5.25 4zm10 0h3.5A1.25 1.25 0 0 1 20 5.25v3.5A1.25 1.25 0 0 1 18.75 10h-3.5A1.25 1.25 0 0 1 14 8.75V5.25A1.25 1.25 0 0 1 15.25 4zm-10 10h3.5A1.25 1.25 0 0 1 10 15.25v3.5A1.25 1.25 0 0 1 8.75 20H5.25A1.25 1.25 0 0 1 4 18.75v-3.5A1.25 1.25 0 0 1 5.25 14zM14 14h2.5M20 14v2.5m-6 1V20m3.5 0H20m-3-3h.01"
    />
  );
}
