import { DovraIcon } from 'packages/icons/DovraIcon';
import type { SvgProps } from 'react-native-svg';

/** Our mark without the air that icons have around them. */
export const DovraLogoIcon = (props: SvgProps) => <DovraIcon viewBox="3 2 18 20" width={28} height={34} {...props} />;
