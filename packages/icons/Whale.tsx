import { Icon, type IconProps } from './Icon';

export function Whale(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M3 11c0 5 3.5 8.5 9 8.5 4.5 0 7.5-3 7.5-7.5M3 11h8c3 0 4 2 5.5 2 1.75 0 3-.5 3-2.5m0 .5c0-2 .5-3.5 2-4.5m-2 4.5c0-2-1-3.5-3-4M7 14.5h.01M7 7.5V6M7 6c0-1-.75-1.75-2-1.75M7 6c0-1 .75-1.75 2-1.75"
    />
  );
}
