/*
 * Two four-pointed stars on a narrow grid of 17 by 18.
 */
import { Icon, type IconProps } from './Icon';

/**
 * In the default box of 17 by 24 the scale stays 1, leaving 3 points above and below.
 */
export function StarBlinkTwo(props: IconProps) {
  return (
    <Icon
      width={17}
      height={24}
      viewBox="0 0 17 18"
      {...props}
      line="M6.3 6.3c.71 2.83 2.47 4.59 5.3 5.3-2.83.71-4.59 2.47-5.3 5.3-.71-2.83-2.47-4.59-5.3-5.3 2.83-.71 4.59-2.47 5.3-5.3zM13 1.05c.55 1.48 1.57 2.5 3.05 3.05-1.48.55-2.5 1.57-3.05 3.05-.55-1.48-1.57-2.5-3.05-3.05 1.48-.55 2.5-1.57 3.05-3.05z"
    />
  );
}
