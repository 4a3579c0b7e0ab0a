/*
 * A tied money bag marked with an S-shaped currency sign, whose short upright strokes stand above
 * and below the curve.
 */
import { Icon, type IconProps } from './Icon';

export function Lending(props: IconProps) {
  return (
    <Icon
      {...props}
      line="M9 7.5h6m-5.75 0L7.7 4.6a.75.75 0 0 1 .65-1.1h7.3a.75.75 0 0 1 .65 1.1L14.75 7.5c3 1.5 5 4.75 5 8.25A4.75 4.75 0 0 1 15 20.5H9a4.75 4.75 0 0 1-4.75-4.75c0-3.5 2-6.75 5-8.25M14 12.25H11.25a1.3 1.3 0 0 0 0 2.6h1.5a1.3 1.3 0 0 1 0 2.6H10m2-6.2v1m0 5.2v1"
    />
  );
}
