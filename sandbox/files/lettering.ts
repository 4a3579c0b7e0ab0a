/*
 * Turns text into outlines a film can draw: each move command of the font starts a closed outline,
 * and the commands after it add corners and handles.
 */
import { readFileSync } from 'node:fs';
import opentype, { type Font } from 'opentype.js';
import { type Outline, outline, type Point } from './drawing.ts';

const FACE = 'node_modules/@expo-google-fonts/host-grotesk/600SemiBold/HostGrotesk_600SemiBold.ttf';
let font: Font | undefined;

const round = (value: number) => Math.round(value * 100) / 100;
/** From one point toward another, by a share of the way. */
const toward = ([fromX, fromY]: Point, x: number, y: number, share = 1): Point => [
  round((x - fromX) * share),
  round((y - fromY) * share),
];

/** A line of text as shapes around its middle: a film player has none of our fonts. */
export function lettering(text: string, size: number): object[] {
  // Read once, then kept. The copy's buffer holds just the file's bytes, where Node's own may be a
  // window on a larger one.
  font ??= opentype.parse(new Uint8Array(readFileSync(FACE)).buffer);
  const outlines: Outline[] = [];
  for (const step of font.getPath(text, -font.getAdvanceWidth(text, size) / 2, 0, size).commands) {
    if (step.type === 'M') outlines.push({ v: [], i: [], o: [], c: true });
    if (step.type === 'Z') continue;
    const { v, i, o } = outlines.at(-1)!;
    const from = v.at(-1);
    const to: Point = [round(step.x), round(step.y)];
    if (from && step.type === 'C') o[o.length - 1] = toward(from, step.x1, step.y1);
    // A quadratic curve has one control point. As a cubic, both handles reach two thirds of the
    // way to it: 30 away gives 20.
    if (from && step.type === 'Q') o[o.length - 1] = toward(from, step.x1, step.y1, 2 / 3);
    v.push(to);
    o.push([0, 0]);
    if (step.type === 'C') i.push(toward(to, step.x2, step.y2));
    else if (step.type === 'Q') i.push(toward(to, step.x1, step.y1, 2 / 3));
    else i.push([0, 0]);
  }
  return outlines.map(outline);
}
