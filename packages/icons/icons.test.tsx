/*
 * Renders icons inside the theme provider and reads the drawn attributes back from the DOM. Small
 * helpers turn a picture into plain values: a list of paints, or size and crop as one string. The
 * tests compare these values to hold the icons to their rules on colour, size and container.
 */
import { render } from '@testing-library/react';
import { TesselUIThemeProvider } from 'packages/tessel-ui/theme/ThemeContext';
import { lightTheme, type Theme } from 'packages/tessel-ui/theme/theme';
import type { ComponentType, ReactNode } from 'react';
import { Svg, type SvgProps } from 'react-native-svg';
import * as icons from '.';
import type { IconProps } from './Icon';

const draw = (icon: ReactNode, theme: Theme = lightTheme) =>
  render(<TesselUIThemeProvider theme={theme}>{icon}</TesselUIThemeProvider>).container;

/** The colour of each shape, in the order of drawing. */
const paints = (icon: ReactNode, theme?: Theme) =>
  [...draw(icon, theme).querySelectorAll('path')].map(
    (path) => path.getAttribute('stroke') ?? path.getAttribute('fill'),
  );

/**
 * Joins the three attributes with spaces, so a width of 16 and a height of 100% read as '16 100%'
 * followed by the viewBox.
 */
const canvas = (icon: ReactNode) => {
  const svg = draw(icon).querySelector('svg');
  return ['width', 'height', 'viewBox'].map((name) => svg?.getAttribute(name)).join(' ');
};

/** Brands, flags and pictures look the same everywhere. */
const marks =
  /^(CandleChart|Google|DovraI.*|Indonesia|UnitedStatesAmerica|Download.+|Secure|DiscordColored|Facebook|Instagram|Telegram|WhatsApp|XFormerlyTwitter|Youtube)$/;

/**
 * With all tokens set to one colour, an icon shows teal whichever token it uses by default.
 */
const plain: Theme = {
  ...lightTheme,
  colors: Object.fromEntries(Object.keys(lightTheme.colors).map((token) => [token, 'teal'])) as Theme['colors'],
};

// The first path decides: an icon that misses teal or red there counts as fixed, and its name must
// then match `marks`.
test('an icon takes its colour from the theme until it is given one; a mark keeps its own', () => {
  const fixed = Object.entries(icons).filter(([, component]) => {
    const Icon = component as ComponentType<IconProps>;
    return paints(<Icon />, plain)[0] !== 'teal' || paints(<Icon color="red" />)[0] !== 'red';
  });
  expect(fixed.map(([name]) => name).filter((name) => !marks.test(name))).toEqual([]);
});

// The first path is the ground and takes the given red; the second is the sign and must not.
test('what is drawn on a coloured ground stays visible, whatever colour the ground is given', () => {
  for (const Icon of [icons.Cross, icons.CheckCircleFilled, icons.Help, icons.Warning, icons.AddFilled]) {
    const [ground, sign] = paints(<Icon color="red" />);
    expect([ground, sign]).toEqual(['red', expect.not.stringMatching('red')]);
  }
});

test('an empty colour counts as none where a caller may not know it yet', () => {
  const { Adjust, Back, ShowQR, StakeEarn, StarBlink, UnstakeEarn, ChevronRight } = icons;
  for (const Icon of [Adjust, Back, ShowQR, StakeEarn, StarBlink, UnstakeEarn]) {
    expect(paints(<Icon color="" />)[0]).toBe(lightTheme.colors.inkPrimary);
  }
  // ChevronRight differs: it passes the empty colour on as it is, and has just one path.
  expect(paints(<ChevronRight color="" />)).toEqual(['']);
});

test('a caller sizes and crops the picture', () => {
  expect(canvas(<icons.Check />)).toBe('24 24 0 0 24 24');
  expect(canvas(<icons.Check width={16} height="100%" viewBox="0 5 24 24" />)).toBe('16 100% 0 5 24 24');
  // An explicit undefined must fall back to 24 as well, which a plain spread over default props
  // would not do.
  expect(canvas(<icons.Check width={undefined} />)).toBe('24 24 0 0 24 24');
});

/**
 * The id comes after the props, so the test can tell this container from a default one.
 */
const Turning = (props: SvgProps) => <Svg {...props} id="turning" />;

test('the chevron is drawn into the canvas it is given', () => {
  const svg = draw(<icons.ChevronDown SvgContainer={Turning} width={18} />).querySelector('#turning');
  expect(svg?.getAttribute('width')).toBe('18');
  expect(svg?.querySelectorAll('path')).toHaveLength(1);
});

test('the badge is dark in the Pro area only', () => {
  const tile = (variant?: string) =>
    draw(<icons.DovraInitialIcon variant={variant} />)
      .querySelector('rect')
      ?.getAttribute('fill');
  // Only the exact variant 'pro' gives the dark tile; none at all and an unknown one both give
  // white.
  expect([tile('pro'), tile(), tile('other')]).toEqual(['#020203', '#fff', '#fff']);
});
