import { FailureBoundary } from 'packages/components/states/FailureBoundary';
import { activeEnvironmentConfig } from 'packages/config';
import { checkForUpdate } from 'packages/platform/appUpdate';
import { leaveLostSteps } from 'packages/platform/browserHistory/lostSteps';
import { TouchTrail } from 'packages/platform/errorMonitor/TouchTrail';
import { reloadOnce } from 'packages/platform/reload';
import { secureStorage } from 'packages/platform/secureStorage';
import { loadFonts } from 'packages/tessel-ui/fonts';
import { type ComponentType, Fragment, useEffect, useState } from 'react';
import { loadFirstScreen } from './navigation/firstScreen';
import { AppFailed } from './screens/AppFailed';
import { StartFailed } from './screens/StartFailed';
import { startUp } from './startup/startUp';
import { startTexts } from './texts';

let endStartUp = () => {};
const start = () => {
  endStartUp = startUp();
};
/** Start-up reads who is signed in, and browsers have to fetch the key to that. */
const secrets = secureStorage.open();
const started = secrets ? secrets.then(start) : start();
const texts = startTexts();
const fonts = loadFonts();
const steps = leaveLostSteps();

/** Loaded by the first render, not by an import: its modules read the settings that start-up has just chosen. */
const loadAppRoot = () => (require('./root/AppRoot') as { AppRoot: ComponentType }).AppRoot;

/** A font that is missing holds nothing up. Without its texts there is no app, and those of an older release are gone. */
const assets =
  secrets || texts || fonts
    ? Promise.all([
        texts?.catch(reloadOnce),
        fonts?.catch(() => {}),
        steps,
        Promise.resolve(started).then(loadFirstScreen),
      ])
    : undefined;

export function AppEntry() {
  const [isReady, setIsReady] = useState(!assets);
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => {
    assets?.then(
      () => setIsReady(true),
      () => setHasFailed(true),
    );
    checkForUpdate();
    return () => endStartUp();
  }, []);
  if (hasFailed) return <StartFailed />;
  if (!isReady) return null;
  const AppRoot = loadAppRoot();
  const Trail = activeEnvironmentConfig.IS_PRODUCTION ? TouchTrail : Fragment;
  return (
    <FailureBoundary failed={() => <AppFailed />}>
      <Trail>
        <AppRoot />
      </Trail>
    </FailureBoundary>
  );
}
