import NetInfo from '@react-native-community/netinfo';

/** Null where the system does not know. */
export type ConnectionState = { isConnected: boolean | null; isInternetReachable: boolean | null };

/** Tells the state now and after every change. */
export const subscribeToConnection = (listener: (state: ConnectionState) => void): (() => void) =>
  NetInfo.addEventListener(listener);

/** Asks the system anew; a changed state reaches the subscribers. */
export const refreshConnection = async (): Promise<void> => {
  await NetInfo.refresh();
};
