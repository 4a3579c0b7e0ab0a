import { LoadingCircle } from 'packages/components/loaders/LoadingCircle';
import { loadPageTexts } from 'packages/i18n';
import { reloadOnce } from 'packages/platform/reload';
import { AnimatedBox } from 'packages/tessel-ui';
import { type ComponentType, useLayoutEffect, useState } from 'react';
import { FadeIn, ReduceMotion } from 'react-native-reanimated';

type Loader<Props> = () => Promise<{ default: ComponentType<Props> }>;
type Source<Props> = { load: () => Promise<ComponentType<Props>>; Screen?: ComponentType<Props> };
type Loaded<Props> = { Screen?: ComponentType<Props>; error?: unknown };

const PATIENCE_MS = 300;
const late = FadeIn.delay(PATIENCE_MS).reduceMotion(ReduceMotion.Never);

/**
 * A screen that is loaded when it is first opened. React's own `lazy` keeps its placeholder up for 300 ms even where the
 * code is there at once, as it is on phones, and never tries again after a failure.
 *
 * After a release, a tab that is still open asks for chunks that are gone: the page then reloads once, and only if that
 * does not help the screen's error page shows.
 *
 * What newcomers see first gets by with the first texts of `app/texts`.
 */
export function lazy<Props extends object = object>(load: Loader<Props>, { isNewcomers = false } = {}) {
  const source: Source<Props> = {
    async load() {
      const [page] = await Promise.all([load(), isNewcomers || loadPageTexts()]);
      source.Screen = page.default;
      return source.Screen;
    },
  };
  return Object.assign((props: Props) => <FromSource source={source} given={props} />, {
    /** For a screen that is about to open. */
    preload: source.load,
  });
}

function FromSource<Props extends object>({ source, given }: { source: Source<Props>; given: Props }) {
  const [{ Screen, error }, setLoaded] = useState<Loaded<Props>>({ Screen: source.Screen });

  useLayoutEffect(() => {
    if (Screen) return;
    let isOpen = true;
    const settle = (loaded: Loaded<Props>) => isOpen && setLoaded(loaded);
    source
      .load()
      .catch(reloadOnce)
      .then(
        (loaded) => settle({ Screen: loaded }),
        (reason) => settle({ error: reason }),
      );
    return () => {
      isOpen = false;
    };
  }, [source, Screen]);

  if (error) throw error;
  if (Screen) return <Screen {...given} />;
  return (
    <AnimatedBox entering={late} flex={1} alignItems="center" justifyContent="center">
      <LoadingCircle />
    </AnimatedBox>
  );
}
