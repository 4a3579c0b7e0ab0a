import { memo } from 'react';
import Svg, { Path, Rect } from 'react-native-svg';
import { type Identicon, identiconOf, SIDE } from './identicon';

const CELL = 10;
const size = SIDE * CELL;

type Props = {
  address?: string;
  /** Solana's addresses differ by their capitals. */
  caseSensitive?: boolean;
  /** The colour of the plain square that stands for no address. */
  defaultBackgroundColor?: string;
};

const drawn = new Map<string, Identicon>();

function pictureOf(seed: string): Identicon {
  const known = drawn.get(seed) ?? identiconOf(seed);
  drawn.set(seed, known);
  return known;
}

/** All cells of a kind in one line: 64 elements for each small picture would be a lot in a list. */
const pathOf = (cells: number[], kind: number) =>
  cells
    .map((cell, place) =>
      cell === kind ? `M${(place % SIDE) * CELL} ${Math.floor(place / SIDE) * CELL}h${CELL}v${CELL}h-${CELL}z` : '',
    )
    .join('');

/** An address as a picture; it fills its box, which also rounds its corners. */
export const BlockiesSvg = memo(function BlockiesSvg({
  address,
  caseSensitive = false,
  defaultBackgroundColor = 'black',
}: Props) {
  const picture = address ? pictureOf(caseSensitive ? address : address.toLowerCase()) : undefined;
  return (
    <Svg width="100%" height="100%" viewBox={`0 0 ${size} ${size}`} aria-hidden>
      <Rect width={size} height={size} fill={picture?.background ?? defaultBackgroundColor} />
      {picture && (
        <>
          <Path fill={picture.color} d={pathOf(picture.cells, 1)} />
          <Path fill={picture.spot} d={pathOf(picture.cells, 2)} />
        </>
      )}
    </Svg>
  );
});
