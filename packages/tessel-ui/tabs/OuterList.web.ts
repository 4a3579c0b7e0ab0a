import { VirtualizedList } from 'react-native';

/**
 * In browsers an inner list asks where it lies in the frame of the outer one, and not in its content: after a scroll it
 * would draw rows that are out of sight, and leave the page blank.
 */
export class OuterList extends VirtualizedList {
  override getScrollRef() {
    const frame = super.getScrollRef() as unknown as HTMLElement | null;
    return (frame?.firstElementChild ?? null) as never;
  }
}
