/** The touches and keys of the browser's own controls, as its `Pressable` takes them. */
declare module 'react-native-web/dist/modules/usePressEvents' {
  type Handler = (event: object) => void;
  export default function usePressEvents(
    host: null,
    config: object,
  ): { onContextMenu: Handler; onKeyDown: Handler } & Record<string, Handler>;
}
