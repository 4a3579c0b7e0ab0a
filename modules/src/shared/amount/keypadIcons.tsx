/*
 * Line drawings for the keypad, each a path string that `Icon` draws. The biometric icons take no
 * props; the delete key spreads its own last, so a caller can replace even the drawing.
 */
import { Icon, type IconProps } from 'packages/icons/Icon';

const fingerprint =
  'M7.3 18.6c.9-1.7 1.3-3.6 1.3-5.6a3.4 3.4 0 0 1 6.8 0c0 2.5-.4 4.7-1.1 6.6M12 13c0 3-.6 5.5-1.8 7.3M4.9 16.2c.4-1 .6-2.1.6-3.2a6.5 6.5 0 0 1 12.1-3.3M18.5 13c0 1.7-.1 3.2-.4 4.7M6.5 6.2A8.3 8.3 0 0 1 12 4.1c2.1 0 4 .8 5.5 2.1';
const frame =
  'M3.5 8V6A2.5 2.5 0 0 1 6 3.5h2M16 3.5h2A2.5 2.5 0 0 1 20.5 6v2M20.5 16v2a2.5 2.5 0 0 1-2.5 2.5h-2M8 20.5H6A2.5 2.5 0 0 1 3.5 18v-2';
const face = 'M8.5 8.75v1.5M15.5 8.75v1.5M12.25 8.75v3.75h-1M8.75 15.25c1.9 1.7 4.6 1.7 6.5 0';

export const BiometricPinFingerprint = () => <Icon line={fingerprint} />;
/**
 * Both strings start with an absolute move, so they can be joined into one path.
 */
export const BiometricPinFaceID = () => <Icon line={frame + face} />;

const erase = 'M8.75 5.5H19A2.5 2.5 0 0 1 21.5 8v8a2.5 2.5 0 0 1-2.5 2.5H8.75L2.5 12zM11.75 9.5l5 5M16.75 9.5l-5 5';

export const DeleteKey = (props: IconProps) => <Icon line={erase} {...props} />;
