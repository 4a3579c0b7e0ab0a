/*
 * Checks that a touch leaves one breadcrumb with the test id of the button and none of the amounts
 * on it. Parts of the phones' renderer send a native touch event through two nodes made by hand: a
 * text that carries the handler of TouchTrail, and the button above it. A spy on addBreadcrumb
 * shows what was recorded.
 */
import { cleanup, render, screen } from '@testing-library/react-native/pure';
import { errorMonitor } from 'packages/platform/errorMonitor';
import { TouchTrail } from 'packages/platform/errorMonitor/TouchTrail';
import { Text } from 'react-native';

type Renderer = {
  createPublicInstance: (tag: number, viewConfig: object, drawn: object, page: object) => object;
  ReactNativeViewConfigRegistry: {
    register: (name: string, config: () => object) => void;
    get: (name: string) => object;
  };
  dispatchNativeEvent: (target: object, type: string, payload: object) => void;
};
// What the phones' renderer itself makes and sends events with: the one for tests has events of its own.
const renderer: Renderer = jest.requireActual('react-native/react-private-interface');
const { default: viewConfig } = jest.requireActual('react-native/Libraries/NativeComponent/PlatformBaseViewConfig');

afterAll(cleanup);

test('an error report tells what was touched by its test id, and nothing that stands on it', async () => {
  const trail = jest.spyOn(errorMonitor, 'addBreadcrumb').mockReturnValue();
  await render(
    <TouchTrail>
      <Text>Rp 1.842.350.000</Text>
    </TouchTrail>,
  );
  // Taken from the drawn TouchTrail, because the event travels through the nodes below and not
  // through the drawn tree.
  const { onTouchStart } = screen.root!.props;
  const button = { memoizedProps: { testID: 'btn-sell', children: 'Sell Rp 1.842.350.000' } };
  // The renderer finds the handler under currentProps, and return leads up to the button. The text
  // has no test id, so the name has to come from its parent, while both nodes hold an amount that
  // could leak into the message.
  const text = {
    memoizedProps: { children: 'Rp 1.842.350.000' },
    return: button,
    stateNode: { canonical: { currentProps: { onTouchStart } } },
  };
  const views = renderer.ReactNativeViewConfigRegistry;
  views.register('Touched', () => viewConfig);
  const touched = renderer.createPublicInstance(1, views.get('Touched'), text, {});
  // This view hangs in no real page, so the way up through its parents ends here.
  Object.defineProperty(touched, 'parentNode', { value: null });
  renderer.dispatchNativeEvent(touched, 'topTouchStart', { touches: [], changedTouches: [] });
  expect(trail.mock.calls).toEqual([
    [{ category: 'touch', type: 'user', message: 'Touch event within element: btn-sell' }],
  ]);
});
