import { createContext, type ReactNode, useContext } from 'react';

const value = { startAnimation: () => {} };
const SplashScreenContext = createContext(value);

export const useSplashScreen = () => useContext(SplashScreenContext);

/** The system's splash stays until the first screen is ready; the app draws none of its own. */
export const SplashScreenProvider = ({ children }: { children: ReactNode }) => (
  <SplashScreenContext value={value}>{children}</SplashScreenContext>
);
