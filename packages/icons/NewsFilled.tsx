/*
 * The filled newspaper, with its text lines left open as rounded bars 1.75 high, the same
 * thickness as the pen's strokes elsewhere.
 */
import { Icon, type IconProps } from './Icon';

export function NewsFilled(props: IconProps) {
  return (
    <Icon
      {...props}
      solid="M2.88 6V17.5a3.37 3.37 0 0 0 3.37 3.38h12a3.12 3.12 0 0 0 3.13-3.13V10.5A1.87 1.87 0 0 0 19.5 8.63H17.13V6a2.87 2.87 0 0 0-2.88-2.87H5.75A2.87 2.87 0 0 0 2.88 6zM7.5 7.63h5a.87.87 0 0 1 0 1.75h-5a.87.87 0 0 1 0-1.75zm0 3.75h5a.87.87 0 0 1 0 1.75h-5a.87.87 0 0 1 0-1.75zm0 3.75H10a.87.87 0 0 1 0 1.75H7.5a.87.87 0 0 1 0-1.75z"
    />
  );
}
