/** On phones the navigation library listens for addresses by itself. */
export function useIncomingAddresses(): void {}
