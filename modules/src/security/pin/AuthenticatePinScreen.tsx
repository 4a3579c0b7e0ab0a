/*
 * Shows the PIN gate with a test ID on its title.
 */
import { PinGate } from './PinGate';

export default function AuthenticatePinScreen() {
  return <PinGate titleTestID="lbl-create-your-pin" />;
}
