import { Icon, type IconProps } from './Icon';

export function StarBlinkTwo(props: IconProps) {
  return (
    <Icon
      width={17}
      height={24}
      viewBox="0 0 17 18"
      {...props}
      line="M7 4.7c.57 3.69 2.11 5.23 5.8 5.8-3.69.57-5.23 2.11-5.8 5.8-.57-3.69-2.11-5.23-5.8-5.8C4.89 9.93 6.43 8.39 7 4.7zm6.5-3.3c.25 1.65.95 2.35 2.6 2.6-1.65.25-2.35.95-2.6 2.6-.25-1.65-.95-2.35-2.6-2.6 1.65-.25 2.35-.95 2.6-2.6z"
    />
  );
}
