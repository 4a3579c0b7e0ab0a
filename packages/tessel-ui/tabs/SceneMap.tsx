import { type ComponentType, memo } from 'react';

interface SceneProps {
  route: { key: string };
  jumpTo?: (key: string) => void;
}

const Scene = memo(function Scene({
  component: Component,
  ...props
}: SceneProps & { component: ComponentType<SceneProps> }) {
  return <Component {...props} />;
});

/** Makes a tab view's `renderScene` from one component for each route key. */
export const SceneMap =
  // A scene that takes no props is as welcome as one that reads its route.
    (scenes: Record<string, ComponentType<SceneProps> | ComponentType>) =>
    ({ route, jumpTo }: SceneProps) => {
      const component = scenes[route.key] as ComponentType<SceneProps> | undefined;
      return component ? <Scene key={route.key} component={component} route={route} jumpTo={jumpTo} /> : null;
    };
