import { render } from '@testing-library/react';
import { TesselUIThemeProvider } from 'packages/tessel-ui/theme/ThemeContext';
import { type ColorToken, darkTheme, lightTheme, type Theme } from 'packages/tessel-ui/theme/theme';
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

const canvas = (icon: ReactNode) => {
  const svg = draw(icon).querySelector('svg');
  return ['width', 'height', 'viewBox'].map((name) => svg?.getAttribute(name)).join(' ');
};

const ownToken: Record<string, ColorToken> = {
  Add: 'successPrimary',
  AddFilled: 'successPrimary',
  CheckCircleFilled: 'alertSuccess',
  Cross: 'canvasDanger',
  DovraProFullScreen: 'inkTertiary',
  FeeFilled: 'canvasSuccess',
  Fire: 'alertWarning',
  Help: 'productPrimary',
  PercentFilled: 'productPrimary',
  RemoveFilled: 'dangerPrimary',
  User: 'productPrimary',
  Warning: 'productPrimary',
};

const marks =
  /^(CandleChart|Google|DovraI.*|Indonesia|UnitedStatesAmerica|Download.+|Secure|DiscordColored|Facebook|Instagram|Telegram|WhatsApp|XFormerlyTwitter|Youtube)$/;

test('an icon takes its colour from the theme until it is given one; a mark keeps its own', () => {
  expect(Object.keys(icons)).toHaveLength(168);
  for (const [name, component] of Object.entries(icons)) {
    const Icon = component as ComponentType<IconProps>;
    const own = paints(<Icon />);
    if (marks.test(name)) {
      const ids = /url\(.*\)/;
      expect([name, paints(<Icon color="red" />, darkTheme).filter((paint) => !ids.test(paint ?? ''))]).toEqual([
        name,
        own.filter((paint) => !ids.test(paint ?? '')),
      ]);
      continue;
    }
    const token = ownToken[name] ?? 'inkPrimary';
    expect([name, own[0], paints(<Icon color={null} />, darkTheme)[0], paints(<Icon color="red" />)[0]]).toEqual([
      name,
      lightTheme.colors[token],
      darkTheme.colors[token],
      'red',
    ]);
  }
});

test('the inner mark has a colour of its own', () => {
  const { canvasDanger, staticLight } = lightTheme.colors;
  expect(paints(<icons.Cross color="red" />)).toEqual(['red', staticLight]);
  expect(paints(<icons.Cross crossColor="red" />)).toEqual([canvasDanger, 'red']);
  expect(paints(<icons.CheckCircleFilled checkColor="red" />)[1]).toBe('red');
  expect(paints(<icons.Help helpColor="red" />)[1]).toBe('red');
  expect(paints(<icons.Warning warnColor="red" />)[1]).toBe('red');
  expect(paints(<icons.AddFilled color="red" />)).toEqual(['red', 'white']);
  expect(paints(<icons.Cex color="red" />)).toEqual(['red', '#0A68F4']);
});

test('an empty colour counts as none where a caller may not know it yet', () => {
  const { Adjust, Back, ShowQR, StakeEarn, StarBlink, UnstakeEarn, ChevronRight } = icons;
  for (const Icon of [Adjust, Back, ShowQR, StakeEarn, StarBlink, UnstakeEarn]) {
    expect(paints(<Icon color="" />)[0]).toBe(lightTheme.colors.inkPrimary);
  }
  expect(paints(<ChevronRight color="" />)).toEqual(['']);
});

test('a caller sizes and crops the picture', () => {
  expect(canvas(<icons.Check />)).toBe('24 24 0 0 24 24');
  expect(canvas(<icons.Check width={16} height="100%" viewBox="0 5 24 24" />)).toBe('16 100% 0 5 24 24');
  expect(canvas(<icons.Check width={undefined} />)).toBe('24 24 0 0 24 24');
  expect(canvas(<icons.Cross />)).toBe('20 20 0 0 20 20');
  expect(canvas(<icons.Fire />)).toBe('16 16 0 0 16 16');
  expect(canvas(<icons.StarBlinkTwo />)).toBe('17 24 0 0 17 18');
  const Swap = icons.Swap as ComponentType<IconProps>;
  expect(canvas(<Swap width={24} height={24} />)).toBe('25 25 0 0 25 25');
});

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
  expect([tile('pro'), tile(), tile('other')]).toEqual(['#020203', '#fff', '#fff']);
});
