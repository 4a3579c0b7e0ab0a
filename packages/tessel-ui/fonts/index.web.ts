import type { FontFamily } from '../theme/theme';

const sans = ['Roboto', 'Arial', 'Helvetica Neue', 'Liberation Sans'];
const mono = ['Roboto Mono', 'Menlo', 'Courier New', 'Liberation Mono'];

interface Face {
  file: string;
  /** Faces of the system that stand in, and how much they must grow to be as wide as ours. */
  standIn: string[];
  grow: number;
}

const faces = (): Record<FontFamily, Face> => ({
  'Inter-Regular': {
    file: require('@fontsource/inter/files/inter-latin-400-normal.woff2'),
    standIn: sans,
    grow: 106,
  },
  'Inter-Medium': {
    file: require('@fontsource/inter/files/inter-latin-500-normal.woff2'),
    standIn: sans,
    grow: 107,
  },
  'Inter-SemiBold': {
    file: require('@fontsource/inter/files/inter-latin-600-normal.woff2'),
    standIn: sans.map((name) => `${name} Bold`),
    grow: 102,
  },
  'NeueHaasDisplay-Mediu': {
    file: require('@fontsource/host-grotesk/files/host-grotesk-latin-500-normal.woff2'),
    standIn: sans,
    grow: 105,
  },
  NeueHaasGroteskDisplayPro: {
    file: require('@fontsource/host-grotesk/files/host-grotesk-latin-600-normal.woff2'),
    standIn: sans.map((name) => `${name} Bold`),
    grow: 98,
  },
  'IBMPlexMono-Regular': {
    file: require('@fontsource/ibm-plex-mono/files/ibm-plex-mono-latin-400-normal.woff2'),
    standIn: mono,
    grow: 100,
  },
});

/** Never holds anything back: texts stand in a font of the system, as wide as ours, until ours takes its place. */
export function loadFonts(): Promise<void> | undefined {
  // Where fonts cannot be added by script, such as in tests, texts stay in the browser's own.
  if (!document.fonts) return undefined;
  const style = document.createElement('style');
  for (const [family, { file, standIn, grow }] of Object.entries(faces())) {
    const local = standIn.map((name) => `local("${name}")`).join();
    style.append(`@font-face{font-family:"${family}";src:${local};size-adjust:${grow}%}`);
    // A font that cannot be fetched leaves its stand-in in place.
    new FontFace(family, `url("${file}")`).load().then(
      (face) => {
        document.fonts.add(face);
        // The browser tells only of faces that load after they were added. Figures that fit their place wait for it.
        document.fonts.dispatchEvent(new Event('loadingdone'));
      },
      () => {},
    );
  }
  document.head.append(style);
  return undefined;
}
