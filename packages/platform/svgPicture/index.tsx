import { SvgXml } from 'react-native-svg';
import type { SvgPictureProps } from './types';

export type { SvgPictureProps } from './types';

const nothing = () => {};

/** A drawing that was fetched as text. */
export const SvgPicture = (props: SvgPictureProps) => <SvgXml onError={nothing} {...props} />;
