/*
 * Stacks two equal upward chevrons, 6.5 units apart.
 */
import { Icon, type IconProps } from './Icon';

export function Booster(props: IconProps) {
  return <Icon {...props} line="M6 11.5l6-6 6 6M6 18l6-6 6 6" />;
}
