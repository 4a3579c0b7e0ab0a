/*
 * Turns a screen's focus and navigation state into page view events. A single function, report,
 * does the work: it checks the focus, gathers the view, compares it with the last one sent and
 * logs what is new. Renders and navigation events may both call it for the same change, and the
 * comparison keeps that to one report.
 */
import { type NavigationProp, type NavigationState, type ParamListBase, useNavigation } from '@react-navigation/native';
import { replaceEqualDeep } from '@tanstack/react-query';
import { privacyOf } from 'packages/navigation/privacy';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { EventProperties } from './TrackingAdapter';
import { useTracking } from './TrackingContext';
import { withoutSecrets } from './withoutSecrets';

type Navigation = NavigationProp<ParamListBase>;
type State = NavigationState | NonNullable<NavigationState['routes'][number]['state']>;

function activeRoute(state: State): State['routes'][number] {
  // A state that isn't complete yet may lack its index; its last route then counts as the active
  // one.
  const route = state.routes[state.index ?? state.routes.length - 1]!;
  return route.state ? activeRoute(route.state) : route;
}

/**
 * Reports a page view each time the screen comes into view, and again when its route or the extra properties change
 * while it is in view. It listens instead of reading the navigation's state, so that a covered screen never re-renders.
 */
export function useViewEvent(
  events: string | string[],
  extra?: EventProperties | null | ((navigation: Navigation) => EventProperties),
  isWithPathAndParams = true,
): void {
  const tracking = useTracking();
  const navigation = useNavigation<Navigation>();
  const reported = useRef<unknown>(undefined);

  const report = useEffectEvent(() => {
    if (!navigation.isFocused()) {
      // Forgetting the view on leaving lets the same view count again on return.
      reported.current = undefined;
      return;
    }
    const state = navigation.getState();
    const more = (typeof extra === 'function' ? extra(navigation) : extra) ?? {};
    const view = [events, more, isWithPathAndParams, state];
    // replaceEqualDeep returns its first argument when both are equal in depth, so the same
    // reference means nothing changed.
    if (replaceEqualDeep(reported.current, view) === reported.current) return;
    reported.current = view;

    const { name, params = {} } = activeRoute(state);
    const route = { pathname: name, query: privacyOf(name) ? {} : withoutSecrets(params) };
    const properties = isWithPathAndParams ? { ...route, ...more } : more;
    for (const event of [events].flat()) tracking.logEvent(event, properties);
  });

  // Without dependencies on purpose: extra properties may change with any render.
  useEffect(() => report());
  useEffect(() => {
    const subscriptions = (['focus', 'blur', 'state'] as const).map((type) =>
      navigation.addListener(type, () => report()),
    );
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, [navigation]);
}
