import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { Icon, type IconProps } from './Icon';

/** `SvgContainer` takes the canvas's place: an animated one turns the chevron without drawing it anew. */
export function ChevronDown(props: IconProps & { SvgContainer?: ComponentType<SvgProps> }) {
  return <Icon {...props} line="M6 9l6 6 6-6" />;
}
