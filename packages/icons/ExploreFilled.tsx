import { Icon, type IconProps } from './Icon';

export function ExploreFilled(props: IconProps) {
  return (
    <Icon
      {...props}
      solid="M5.37 18.63A9.38 9.38 0 0 1 12 2.63a9.37 9.37 0 0 1 0 18.75 9.38 9.38 0 0 1-6.63-2.75zm8.99-10.8L10.25 9.65a1.17 1.17 0 0 0-.6.6L7.83 14.36a1.37 1.37 0 0 0 1.81 1.81l4.11-1.82a1.17 1.17 0 0 0 .6-.6l1.82-4.11a1.37 1.37 0 0 0-1.81-1.81z"
    />
  );
}
