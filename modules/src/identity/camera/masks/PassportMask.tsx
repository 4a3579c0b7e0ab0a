import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { useWindowDimensions } from 'react-native';
import { Window } from './Window';

const MARGIN = 25;

/** A tall window, for a page of a passport or for a face beside an identity card. */
export function PassportMask({ title }: { title?: string }) {
  const { height } = useWindowDimensions();
  return <Window title={title} width={useColumnWidth() - 2 * MARGIN} height={0.6 * height} />;
}
