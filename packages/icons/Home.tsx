/*
 * A house outline with rounded corners; the door is a second, open line standing on the floor at y
 * = 20.
 */
import { Icon, type IconProps } from './Icon';

export function Home(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M11.05 4.27a1.5 1.5 0 0 1 1.9 0l6.5 5.28A1.5 1.5 0 0 1 20 10.71V17.5A2.5 2.5 0 0 1 17.5 20H6.5A2.5 2.5 0 0 1 4 17.5V10.71a1.5 1.5 0 0 1 .55-1.16zM9.25 20V15.75a1.5 1.5 0 0 1 1.5-1.5h2.5a1.5 1.5 0 0 1 1.5 1.5V20"
    />
  );
}
