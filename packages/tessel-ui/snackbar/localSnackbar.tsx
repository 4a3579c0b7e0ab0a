import { type ComponentType, createContext, useContext, useMemo, useRef } from 'react';
import { SnackbarService } from './SnackbarService';
import { SnackbarServiceComponent } from './SnackbarServiceComponent';
import type { SnackbarHost } from './types';

type Snackbar = Pick<SnackbarHost, 'show'>;

const SnackbarContext = createContext<Snackbar>(SnackbarService);

/** The nearest local snackbar, or the app's own where there is none. */
export const useSnackbar = () => useContext(SnackbarContext);

/** Gives a component that lives in a modal a snackbar of its own, which shows above that modal. */
export function withSnackbar<Props extends { snackbar: Snackbar }>(Component: ComponentType<Props>) {
  return function WithSnackbar(props: Omit<Props, 'snackbar'>) {
    const host = useRef<SnackbarHost>(null);
    const snackbar = useMemo<Snackbar>(() => ({ show: (options) => host.current?.show(options) }), []);
    return (
      <SnackbarContext.Provider value={snackbar}>
        <Component {...(props as Props)} snackbar={snackbar} />
        <SnackbarServiceComponent ref={host} />
      </SnackbarContext.Provider>
    );
  };
}
