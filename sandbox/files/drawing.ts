/** The few words of the Lottie format that our films are written in. A layer that comes first lies on top. */
export type Point = [x: number, y: number];
type Value = number | number[];
/** A value that holds, or one for each of some frames, with a soft way between them. */
type Moving = Value | Record<number, Value>;

const soft = { i: { x: [0.2], y: [1] }, o: { x: [0.4], y: [0] } };
const asList = (value: Value) => (Array.isArray(value) ? value : [value]);

const moving = (value: Moving) =>
  typeof value === 'number' || Array.isArray(value)
    ? { a: 0, k: value }
    : { a: 1, k: Object.entries(value).map(([t, s]) => ({ t: Number(t), s: asList(s), ...soft })) };

/** "#RRGGBB" in shares of one. */
const colorOf = (hex: string) => [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255);

export const fill = (color: string) => ({ ty: 'fl', c: moving(colorOf(color)), o: moving(100), r: 1 });
export const pen = (color: string, width: number) => ({
  ty: 'st',
  c: moving(colorOf(color)),
  o: moving(100),
  w: moving(width),
  lc: 2,
  lj: 2,
});
export const circle = (size: number, at: Point = [0, 0]) => ({ ty: 'el', p: moving(at), s: moving([size, size]) });
export const box = (size: Point, radius: number, at: Point = [0, 0]) => ({
  ty: 'rc',
  p: moving(at),
  s: moving(size),
  r: moving(radius),
});

/** Corners, each with the ends of its two handles seen from it. */
export type Outline = { v: Point[]; i: Point[]; o: Point[]; c: boolean };
export const outline = (path: Outline) => ({ ty: 'sh', ks: { a: 0, k: path } });
export const line = (points: Point[], isClosed = false) => {
  const straight = points.map((): Point => [0, 0]);
  return outline({ v: points, i: straight, o: straight, c: isClosed });
};
/** Shows what comes before it up to a share in per cent. */
export const drawnTo = (end: Moving) => ({ ty: 'tm', s: moving(0), e: moving(end), o: moving(0), m: 1 });

type Place = { at?: Moving; opacity?: Moving; scale?: Moving };

export type Layer = (length: number) => object;

export const layer =
  (shapes: object[], { at = [0, 0], opacity = 100, scale = [100, 100] }: Place = {}): Layer =>
  (length) => ({
    ty: 4,
    ip: 0,
    op: length,
    st: 0,
    ks: { p: moving(at), o: moving(opacity), s: moving(scale), a: moving([0, 0]), r: moving(0) },
    shapes: [{ ty: 'gr', it: [...shapes, { ty: 'tr', ...still }] }],
  });
const still = { p: moving([0, 0]), a: moving([0, 0]), s: moving([100, 100]), r: moving(0), o: moving(100) };

export const film = ([w, h]: Point, length: number, layers: Layer[]) => ({
  v: '5.9.0',
  fr: 30,
  ip: 0,
  op: length,
  w,
  h,
  assets: [],
  layers: layers.map((draw, index) => ({ ind: index + 1, ...draw(length) })),
});
