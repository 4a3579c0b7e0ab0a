import NetInfo from '@react-native-community/netinfo';

/** What developers need to know of the network when something failed on it. */
export async function getConnectionDetails() {
  const { type, isInternetReachable, details } = await NetInfo.fetch();
  const cellular = type === 'cellular' ? details : undefined;
  return {
    cellularCarrier: cellular?.carrier ?? false,
    cellularNetworkType: cellular?.cellularGeneration ?? false,
    isInternetReachable,
    networkType: type,
  };
}
