import { cloneElement, createContext, type JSX, type ReactElement, type ReactNode, use, useRef } from 'react';
import { Platform } from 'react-native';

type Route = { key: string; state?: unknown };
type Page = { options: object; render: () => ReactNode };
type Props = { state: { routes: Route[] }; descriptors: Record<string, Page>; describe?: unknown };

/**
 * For a navigator's `layout`. A step that is taken on a page reaches all navigators around it. Their headers, frames and bars
 * look the same as before and aren't drawn again: only what the page holds gets the news. On phones this saves no time: their
 * frames are parts of the system, which hear of changes only.
 */
export const framesAtRest = ({ children }: { children: ReactNode }): JSX.Element =>
  Platform.OS === 'web' ? <Frames view={children as ReactElement<Props>} /> : (children as ReactElement);

function Frames({ view }: { view: ReactElement<Props> }) {
  // `describe` is a new function at each render, and is only asked about pages that the state names anyway.
  const { describe: _, ...props } = view.props;
  const last = useRef<{ props: typeof props; view: ReactElement }>(undefined);
  const before = last.current?.props;

  const routes = props.state.routes.map(({ state: _, ...route }, index) => kept(before?.state.routes[index], route));
  const pages = Object.entries(props.descriptors).map(([key, page]) => {
    const old = before?.descriptors[key];
    const content = <Content key={key} page={key} />;
    const options = kept(old?.options, page.options);
    return [key, kept(old, { ...page, options, render: old?.render ?? (() => content) })];
  });
  const now = kept(before, {
    ...props,
    state: kept(before?.state, { ...props.state, routes: kept(before?.state.routes, routes) }),
    descriptors: kept(before?.descriptors, Object.fromEntries(pages)),
  });
  if (!last.current || now !== before) last.current = { props: now, view: cloneElement(view, now) };

  const contents = Object.entries(props.descriptors).map(([key, page]) => [key, page.render()]);
  return <Contents value={Object.fromEntries(contents)}>{last.current.view}</Contents>;
}

const Contents = createContext<Record<string, ReactNode>>({});
const Content = ({ page }: { page: string }) => use(Contents)[page];

/** The old one, unless something in it has changed. */
function kept<Value extends object>(old: Value | undefined, value: Value): Value {
  const parts = Object.entries(value);
  const isSame =
    old &&
    parts.length === Object.keys(old).length &&
    parts.every(([name, part]) => Object.is(part, old[name as keyof Value]));
  return isSame ? old : value;
}
