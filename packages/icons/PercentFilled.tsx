import { Icon, type IconProps } from './Icon';

export default function PercentFilled(props: IconProps) {
  return (
    <Icon
      {...props}
      token="productPrimary"
      solid="M20.38 15.47a4.08 4.08 0 0 1-4.91 4.91 4.07 4.07 0 0 1-6.94 0 4.08 4.08 0 0 1-4.91-4.91 4.07 4.07 0 0 1 0-6.94A4.08 4.08 0 0 1 8.53 3.62a4.07 4.07 0 0 1 6.94 0 4.08 4.08 0 0 1 4.91 4.91 4.08 4.08 0 0 1 0 6.94zM15.62 9.62l-6 6a.87.87 0 0 1-1.24-1.24l6-6a.87.87 0 0 1 1.24 1.24zM9.25 8.38h.01a.87.87 0 0 1 0 1.75H9.25a.87.87 0 0 1 0-1.75zm5.5 5.5h.01a.87.87 0 0 1 0 1.75h-.01a.87.87 0 0 1 0-1.75z"
    />
  );
}
