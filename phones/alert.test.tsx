/*
 * Renders an alert three times in one place and collects what it hands to the screen reader.
 */
import { cleanup, render } from '@testing-library/react-native/pure';
import { Text } from 'packages/tessel-ui';
import { AccessibilityInfo } from 'react-native';

afterAll(cleanup);

test('what is wrong is said once, and again with other words, but not with every price', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue();
  const alert = (text: string) => <Text role="alert">{text}</Text>;
  const { rerender } = await render(alert('Below Rp 1.842.350.000'));
  await rerender(alert('Below Rp 1.842.360.000'));
  await rerender(alert('Above your balance'));
  expect(say.mock.calls.map(([text]) => text)).toEqual(['Below Rp 1.842.350.000', 'Above your balance']);
});
