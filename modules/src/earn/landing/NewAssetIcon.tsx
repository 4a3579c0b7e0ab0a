/*
 * Draws the StarBlink icon turned by 90 degrees and flipped on both axes; the style here replaces
 * one passed in.
 */
import { StarBlink } from 'packages/icons';
import type { IconProps } from 'packages/icons/Icon';

const turned = { transform: [{ rotate: '90deg' }, { scale: -1 }] };

export const NewAssetIcon = (props: IconProps) => <StarBlink {...props} style={turned} />;
