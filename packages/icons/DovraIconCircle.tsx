/*
 * Layers a round mark in fixed colours. The face of radius 37 covers the rim of radius 44 except
 * for a ring of 7 units, and the white shape and its petal lie on top. Later shapes cover earlier
 * ones, so their order matters.
 */
import { useId } from 'react';
import { Circle, Defs, LinearGradient, Path, RadialGradient, Stop, Svg, type SvgProps } from 'react-native-svg';

export function DovraIconCircle(props: SvgProps) {
  // Prefixes the three gradient ids, since two icons on one web page would otherwise share them.
  const id = useId();
  return (
    <Svg width={88} height={88} viewBox="0 0 88 88" fill="none" {...props}>
      <Defs>
        <RadialGradient id={`${id}rim`} cx="0.3" cy="0.2" r="0.9">
          <Stop stopColor="#9AC3FA" />
          <Stop offset="1" stopColor="#0A50E2" />
        </RadialGradient>
        <RadialGradient id={`${id}face`} cx="0.75" cy="0.85" r="0.95">
          <Stop stopColor="#C0E2FF" />
          <Stop offset="0.182279" stopColor="#9FC8FA" />
          <Stop offset="1" stopColor="#0A50E2" />
        </RadialGradient>
        <LinearGradient id={`${id}petal`} x1="0" y1="1" x2="1" y2="0">
          <Stop stopColor="#0C3B96" />
          <Stop offset="1" stopColor="#72B2F7" />
        </LinearGradient>
      </Defs>
      <Circle cx={44} cy={44} r={44} fill={`url(#${id}rim)`} />
      <Circle cx={44} cy={44} r={37} fill={`url(#${id}face)`} />
      <Path d="M31.3 26H43.7a18 18 0 0 1 0 36H31.3a3 3 0 0 1-3-3V29a3 3 0 0 1 3-3z" fill="white" />
      <Path d="M36.5 53.4c9.8 1.4 17.4-6.2 17-17.8-9.8-1.4-17.4 6.2-17 17.8z" fill={`url(#${id}petal)`} />
    </Svg>
  );
}
