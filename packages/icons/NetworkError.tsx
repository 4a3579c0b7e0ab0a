import { Icon, type IconProps } from './Icon';

export function NetworkError(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M7 19a4.25 4.25 0 0 1-.75-8.45 6 6 0 0 1 11.65-.3A4.4 4.4 0 0 1 17.25 19zm5-9.5v3.25m-.25 3a.25.25 0 0 0 .5 0 .25.25 0 0 0-.5 0z"
    />
  );
}
