import { outsideKit } from '../outsideKit';

const kit = outsideKit('Screenshot detection', () => import('expo-screen-capture'));

/** Tells when the customer has taken a picture of the screen with the device's own keys. */
export const screenshots = {
  /** Android before version 14 asks the customer; other systems always allow it. */
  requestPermission: async (): Promise<boolean> =>
    (await kit.ask(({ requestPermissionsAsync }) => requestPermissionsAsync()))?.granted ?? false,

  onTaken: (listener: () => void) =>
    kit.listen(({ addScreenshotListener }) => {
      const subscription = addScreenshotListener(listener);
      return () => subscription.remove();
    }),
};
