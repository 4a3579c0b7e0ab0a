/*
 * A minus sign on a filled disc; color changes the disc, while the sign stays white.
 */
import { Path } from 'react-native-svg';
import { Icon, type IconProps, pen } from './Icon';

export function RemoveFilled(props: IconProps) {
  return (
    <Icon {...props} token="dangerPrimary" solid="M2.63 12a9.37 9.37 0 0 0 18.75 0A9.37 9.37 0 0 0 2.63 12z">
      <Path {...pen} d="M8 12h8" stroke="white" />
    </Icon>
  );
}
