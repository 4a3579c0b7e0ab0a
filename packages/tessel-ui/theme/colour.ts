import { processColor } from 'react-native';

/** Colour arithmetic on anything that a style takes as a colour; what cannot be read counts as black. */
type Channels = [red: number, green: number, blue: number, alpha: number];

export function channels(colour: string): Channels {
  const value = processColor(colour);
  const argb = typeof value === 'number' ? value >>> 0 : 0xff000000;
  return [(argb >>> 16) & 255, (argb >>> 8) & 255, argb & 255, (argb >>> 24) / 255];
}

export function withAlpha(colour: string, alpha: number) {
  const [red, green, blue] = channels(colour);
  return `rgba(${red}, ${green}, ${blue}, ${alpha})`;
}

export function toRgb(colour: string) {
  const [red, green, blue, alpha] = channels(colour);
  return alpha === 1 ? `rgb(${red}, ${green}, ${blue})` : withAlpha(colour, Number(alpha.toFixed(2)));
}

export const toHex = (colour: string) =>
  `#${channels(colour)
    .slice(0, 3)
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')}`;

/** Relative luminance and contrast as WCAG 2.0 defines them. */
function luminance(colour: string) {
  const [red, green, blue] = channels(colour).map((value) => {
    const part = value / 255;
    return part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  }) as Channels;
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

export function contrast(one: string, other: string) {
  const [dark, light] = [luminance(one), luminance(other)].sort((a, b) => a - b) as [number, number];
  return (light + 0.05) / (dark + 0.05);
}

export function isDark(colour: string) {
  const [red, green, blue] = channels(colour);
  return (299 * red + 587 * green + 114 * blue) / 1000 < 128;
}

/** Raises the lightness of HSL by `share` of the whole scale; one below 0 lowers it. */
export function lighten(colour: string, share: number) {
  const [red, green, blue, alpha] = channels(colour);
  const high = Math.max(red, green, blue) / 255;
  const low = Math.min(red, green, blue) / 255;
  const before = (high + low) / 2;
  const after = Math.min(1, Math.max(0, before + share));
  // Hue and saturation stay: each channel keeps its place between the lowest and the highest one.
  const saturation = high === low ? 0 : (high - low) / (1 - Math.abs(2 * before - 1));
  const range = saturation * (1 - Math.abs(2 * after - 1));
  const channel = (value: number) =>
    Math.round(255 * (after + (high === low ? 0 : ((value / 255 - low) / (high - low) - 0.5) * range)));
  return `rgba(${channel(red)}, ${channel(green)}, ${channel(blue)}, ${alpha})`;
}
