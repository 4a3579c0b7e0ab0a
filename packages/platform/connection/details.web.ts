type WithConnection = Navigator & { connection?: { type?: string; effectiveType?: string } };

/** Some browsers tell the kind of network, none the carrier. */
export async function getConnectionDetails() {
  const { connection, onLine } = navigator as WithConnection;
  return {
    cellularCarrier: false,
    cellularNetworkType: (connection?.type === 'cellular' && connection.effectiveType) || false,
    isInternetReachable: onLine ? null : false,
    networkType: connection?.type ?? 'unknown',
  };
}
