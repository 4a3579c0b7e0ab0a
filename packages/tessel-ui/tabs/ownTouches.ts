import type { ViewProps } from 'react-native';

/** For what is moved by a finger within tabs that can be swiped: there, the tabs stay. Phones see to it by themselves. */
export const ownTouches: ViewProps = {};
