import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { FaceOutline } from './faces';
import { DIM, Window } from './Window';

/** Where to hold the face while the app looks whether it is a living one. */
export function LivenessMask({ title }: { title?: string }) {
  const width = 0.6 * useColumnWidth();
  return (
    <Window title={title} width={width} height={1.5 * width}>
      <FaceOutline dim={DIM} />
    </Window>
  );
}
