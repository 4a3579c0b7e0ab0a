import { VirtualizedList } from 'react-native';

/** A list whose rows hold lists of their own. */
export class OuterList extends VirtualizedList {}
