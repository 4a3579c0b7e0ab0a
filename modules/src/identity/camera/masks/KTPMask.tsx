import { getKTPMaskSize } from 'packages/auth/user';
import { Window } from './Window';

/** The outline of an Indonesian identity card. */
export function KTPMask({ title }: { title?: string }) {
  const { cardWidth, cardHeight } = getKTPMaskSize();
  return <Window title={title} width={cardWidth} height={cardHeight} />;
}
