/*
 * Fills a disc and leaves two opposite arrows open, since they run the other way round from the
 * disc.
 */
import { Icon, type IconProps } from './Icon';

export function DovraProTradeFilled(props: IconProps) {
  return (
    <Icon
      {...props}
      solid="M5.37 5.37A9.37 9.37 0 0 0 18.63 18.63 9.37 9.37 0 0 0 5.37 5.37zm8.75 1.51 2.5 2.5a.87.87 0 0 1-.65 1.5H8A.87.87 0 0 1 8 9.13h5.89L12.88 8.12a.87.87 0 0 1 1.24-1.24zM9.88 17.12l-2.5-2.5a.87.87 0 0 1 .65-1.49H16a.88.88 0 0 1 0 1.75H10.11l1.01 1a.87.87 0 0 1-1.24 1.24z"
    />
  );
}
