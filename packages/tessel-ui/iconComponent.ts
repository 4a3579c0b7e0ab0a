import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';

export type IconProps = Omit<SvgProps, 'color'> & { color?: string };
export type IconComponent = ComponentType<IconProps>;
