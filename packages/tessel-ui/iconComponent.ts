/*
 * Types for components that are handed an icon to draw.
 */
import type { IconProps } from 'packages/icons/Icon';
import type { ComponentType } from 'react';

export type { IconProps };
export type IconComponent = ComponentType<IconProps>;
