/** A picture of 8 by 8 cells that follows from an address, so that people know one at a glance. */
export type Identicon = {
  background: string;
  color: string;
  spot: string;
  /** Row by row: 0 is background, 1 the main colour, 2 a spot. */
  cells: number[];
};

export const SIDE = 8;

/** Numbers from 0 to 1 that only the text decides. Other wallets draw the same picture of the same address. */
function numbersOf(seed: string): () => number {
  const words: [number, number, number, number] = [0, 0, 0, 0];
  for (let place = 0; place < seed.length; place += 1) {
    const word = place % 4;
    words[word] = (words[word]! << 5) - words[word]! + seed.charCodeAt(place);
  }
  return () => {
    const first = words[0] ^ (words[0] << 11);
    const last = words[3];
    words[0] = words[1];
    words[1] = words[2];
    words[2] = last;
    words[3] = last ^ (last >> 19) ^ first ^ (first >> 8);
    return (words[3] >>> 0) / 2 ** 31;
  };
}

function drawColor(next: () => number): string {
  const hue = Math.floor(next() * 360);
  const saturation = next() * 60 + 40;
  const lightness = (next() + next() + next() + next()) * 25;
  return `hsl(${hue},${saturation.toFixed(1)}%,${lightness.toFixed(1)}%)`;
}

/** The right half mirrors the left one. */
function drawRow(next: () => number): number[] {
  const half = Array.from({ length: SIDE / 2 }, () => Math.floor(next() * 2.3));
  return [...half, ...[...half].reverse()];
}

/** In this order alone the picture is the known one. */
export function identiconOf(seed: string): Identicon {
  const next = numbersOf(seed);
  const background = drawColor(next);
  const color = drawColor(next);
  const spot = drawColor(next);
  return { background, color, spot, cells: Array.from({ length: SIDE }, () => drawRow(next)).flat() };
}
