import { firstScreen } from 'packages/platform/firstScreen';
import { type ComponentType, useEffect, useState } from 'react';

type Loader<Props> = () => Promise<{ default: ComponentType<Props> } | undefined>;

/**
 * What works behind the screens: its code is fetched when the first screen is up, or never where `load` finds that there
 * is nothing for it to do.
 */
export function afterFirstScreen<Props extends object>(load: Loader<Props>): ComponentType<Props> {
  return (props) => {
    const [Loaded, setLoaded] = useState<ComponentType<Props>>();

    useEffect(() => {
      let isMounted = true;
      const show = async () => {
        await firstScreen;
        const loaded = isMounted ? await load() : undefined;
        if (isMounted && loaded) setLoaded(() => loaded.default);
      };
      // Without this code the app still does all that the customer came for.
      show().catch(() => {});
      return () => {
        isMounted = false;
      };
    }, []);

    return Loaded ? <Loaded {...props} /> : null;
  };
}
