import { Icon, type IconProps } from './Icon';

export function Lending(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M9 7.5h6m-5.75 0L7.7 4.6a.75.75 0 0 1 .65-1.1h7.3a.75.75 0 0 1 .65 1.1L14.75 7.5c3 1.5 5 4.75 5 8.25A4.75 4.75 0 0 1 15 20.5H9a4.75 4.75 0 0 1-4.75-4.75c0-3.5 2-6.75 5-8.25m2.75 4v5"
    />
  );
}
