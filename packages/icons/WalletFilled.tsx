import { Icon, type IconProps } from './Icon';

export function WalletFilled(props: IconProps) {
  return (
    <Icon
      {...props}
      solid="M6.75 8.4H20.64a3.37 3.37 0 0 1 .74 2.1V17A3.37 3.37 0 0 1 18 20.38H6.25A3.37 3.37 0 0 1 2.88 17V6.75A3.13 3.13 0 0 1 6 3.63h9.5A2.87 2.87 0 0 1 18.38 6.5V7H6.75a.7.7 0 0 0 0 1.4zm8.51 6.47a1.4 1.4 0 0 1 .99-2.39 1.4 1.4 0 0 1 0 2.8 1.4 1.4 0 0 1-.99-.41z"
    />
  );
}
