import { activeEnvironmentConfig } from 'packages/config';
import { checkForUpdate } from 'packages/platform/appUpdate';
import { TouchTrail } from 'packages/platform/errorMonitor/TouchTrail';
import { loadFonts } from 'packages/tessel-ui/fonts';
import { type ComponentType, Fragment, useEffect, useState } from 'react';
import { loadFirstScreen } from './navigation/firstScreen';
import { startUp } from './startup/startUp';
import { startTexts } from './texts';

const endStartUp = startUp();
const texts = startTexts();
const fonts = loadFonts();

/** Loaded by the first render, not by an import: its modules read the settings that start-up has just chosen. */
const loadAppRoot = () => (require('./root/AppRoot') as { AppRoot: ComponentType }).AppRoot;

const assets = texts || fonts ? Promise.all([texts, fonts, loadFirstScreen()]) : undefined;

export function AppEntry() {
  const [isReady, setIsReady] = useState(!assets);
  useEffect(() => {
    void assets?.then(() => setIsReady(true));
    checkForUpdate();
    return endStartUp;
  }, []);
  if (!isReady) return null;
  const AppRoot = loadAppRoot();
  const Trail = activeEnvironmentConfig.IS_PRODUCTION ? TouchTrail : Fragment;
  return (
    <Trail>
      <AppRoot />
    </Trail>
  );
}
