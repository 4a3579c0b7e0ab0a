/** The little that the app takes from it. */
declare module 'react-dom' {
  export function flushSync(work: () => void): void;
}
