import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react-native/pure';
import { ShareCaptureSheet } from 'modules/shared/share/ShareCaptureSheet';
import { SharedPicture } from 'modules/shared/share/SharedPicture';
import { isCoveredByLayer } from 'packages/platform/layer/topmost';
import { BottomSheetService, Text } from 'packages/tessel-ui';
import { BottomSheetServiceComponent } from 'packages/tessel-ui/sheet/BottomSheetServiceComponent';
import { useRef } from 'react';
import { Platform, type View } from 'react-native';

const mockSteps: string[] = [];
/**
 * Jest lifts the mocks above these lines and lets them use outer variables whose names start with
 * mock. The sheet is looked for at the moment of the call, so a step after it has closed gets no
 * suffix.
 */
const mockStep = (name: string) => void mockSteps.push(`${name}${isCoveredByLayer() ? ' over a sheet' : ''}`);
jest.mock('react-native-view-shot', () => ({
  captureRef: async () => {
    mockStep('picture');
    return 'file:///picture.png';
  },
}));
jest.mock('react-native-share', () => {
  const openAs = (name: string) => async (options: { social?: string; message?: string }) => {
    // An empty message still counts as a text; without any message the step is just the name.
    mockStep(options.message === undefined ? name : `${options.social} with a text`);
    return { success: true, message: '' };
  };
  return { __esModule: true, default: { open: openAs('menu'), shareSingle: openAs('app') } };
});

afterAll(cleanup);

function Share() {
  const picture = useRef<View>(null);
  return (
    <ShareCaptureSheet title="Share" filename="picture" viewRef={picture}>
      <SharedPicture viewRef={picture}>
        <Text>BTC</Text>
      </SharedPicture>
    </ShareCaptureSheet>
  );
}

test('a picture is taken from the sheet, and no menu opens behind that', async () => {
  await render(<BottomSheetServiceComponent ref={BottomSheetService.setBottomSheet} />);
  for (const channel of ['More', 'Whatsapp', 'Telegram']) {
    await act(() => void BottomSheetService.show({ renderContent: () => <Share /> }));
    // Steps add up over the channels, so the rounds wait for 2, 4 and 6 of them.
    const { length } = mockSteps;
    await fireEvent.press(screen.getByText(channel));
    await waitFor(() => expect(mockSteps).toHaveLength(length + 2));
    // A press right after the last one would count as a slip of the finger.
    await new Promise((resolve) => setTimeout(resolve, 600));
  }
  const isOnIos = Platform.OS === 'ios';
  // WhatsApp on iOS opens only with a text, be it an empty one.
  const opened = ['menu', 'whatsapp with a text', isOnIos ? 'menu' : 'telegram with a text'];
  expect(mockSteps).toEqual(
    opened.flatMap((name) => ['picture over a sheet', `${name}${isOnIos ? '' : ' over a sheet'}`]),
  );
});
