import DCACalculatorScreen from 'modules/dca/simulation/calculator/DCACalculatorScreen';
import { ScreenshotListener } from 'modules/notification/public';

/** Whoever takes a picture of this screen is asked whether to share it. */
export default function DebugScreenshotScreen() {
  return (
    <ScreenshotListener>
      <DCACalculatorScreen />
    </ScreenshotListener>
  );
}
