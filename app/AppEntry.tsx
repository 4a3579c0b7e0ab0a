import { FailureBoundary } from 'packages/components/states/FailureBoundary';
import { activeEnvironmentConfig } from 'packages/config';
import { checkForUpdate } from 'packages/platform/appUpdate';
import { leaveLostSteps } from 'packages/platform/browserHistory/lostSteps';
import { TouchTrail } from 'packages/platform/errorMonitor/TouchTrail';
import { reloadOnce } from 'packages/platform/reload';
import { loadFonts } from 'packages/tessel-ui/fonts';
import { type ComponentType, Fragment, useEffect, useState } from 'react';
import { loadFirstScreen } from './navigation/firstScreen';
import { AppFailed } from './screens/AppFailed';
import { StartFailed } from './screens/StartFailed';
import { startUp } from './startup/startUp';
import { startTexts } from './texts';

const endStartUp = startUp();
const texts = startTexts();
const fonts = loadFonts();
const steps = leaveLostSteps();

/** Loaded by the first render, not by an import: its modules read the settings that start-up has just chosen. */
const loadAppRoot = () => (require('./root/AppRoot') as { AppRoot: ComponentType }).AppRoot;

/** A font that is missing holds nothing up. Without its texts there is no app, and those of an older release are gone. */
const assets =
  texts || fonts
    ? Promise.all([texts?.catch(reloadOnce), fonts?.catch(() => {}), steps, loadFirstScreen()])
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
    return endStartUp;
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
