import { navigationService } from 'packages/navigation';
import { openAppSettings } from 'packages/platform/settings';
import { useEffect } from 'react';

const BACK_AFTER_MS = 500;

/** Sends the customer to the app's page in the system's settings; who returns finds the page they came from. */
export default function AppSettingsScreen() {
  useEffect(() => {
    void openAppSettings();
    const timer = setTimeout(() => void navigationService.back(), BACK_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  return null;
}
