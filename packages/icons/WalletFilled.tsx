import { Icon, type IconProps } from './Icon';

export function WalletFilled(props: IconProps) {
  return (
    <Icon
      {...props}
      solid="M6.25 7.13H18a3.37 3.37 0 0 1 3.38 3.37V17A3.37 3.37 0 0 1 18 20.38H6.25A3.37 3.37 0 0 1 2.88 17V10.5A3.37 3.37 0 0 1 6.25 7.13z"
    />
  );
}
