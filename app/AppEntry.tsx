import { checkForUpdate } from 'packages/platform/appUpdate';
import { loadFonts } from 'packages/tessel-ui/fonts';
import { type ComponentType, Suspense, use, useEffect } from 'react';
import { startUp } from './startup/startUp';
import { startTexts } from './texts';

const endStartUp = startUp();
const texts = startTexts();
const fonts = loadFonts();

/** Loaded by the first render, not by an import: its modules read the settings that start-up has just chosen. */
const loadAppRoot = () => (require('./root/AppRoot') as { AppRoot: ComponentType }).AppRoot;

function App() {
  if (texts) use(texts);
  if (fonts) use(fonts);
  const AppRoot = loadAppRoot();
  return <AppRoot />;
}

export function AppEntry() {
  useEffect(() => {
    checkForUpdate();
    return endStartUp;
  }, []);
  return (
    <Suspense>
      <App />
    </Suspense>
  );
}
