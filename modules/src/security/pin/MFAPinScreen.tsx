/*
 * Shows the PIN gate without a test ID on its title.
 */
import { PinGate } from './PinGate';

export default function MFAPinScreen() {
  return <PinGate />;
}
