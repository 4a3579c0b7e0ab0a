import type { BottomTabNavigatorProps } from '@react-navigation/bottom-tabs';
import type { ReactElement } from 'react';

export type TabsLayout = NonNullable<BottomTabNavigatorProps['layout']>;

/** The pages of an area and the bar below them, as a navigator's `layout`. On phones its own view is the right one. */
export const tabPages: TabsLayout = ({ children }) => children as ReactElement;
