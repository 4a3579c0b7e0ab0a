/** Where the internet itself is asked for something. On a developer's machine the sandbox stands in for all of it. */
export const worldTimeAddress = (): string | undefined => {
  const sandbox = process.env.EXPO_PUBLIC_OUTSIDE_BASE_URL;
  return sandbox === undefined ? process.env.EXPO_PUBLIC_WORLD_TIME_BASE_URL : `${sandbox}/time`;
};

/** Three hosts, parted by commas, that answer an empty 204 to everybody. */
export const connectivityCheckAddresses = (): string[] => {
  const sandbox = process.env.EXPO_PUBLIC_OUTSIDE_BASE_URL;
  if (sandbox !== undefined) return [sandbox, sandbox, sandbox];
  return process.env.EXPO_PUBLIC_CONNECTIVITY_CHECK_BASE_URLS?.split(',') ?? [];
};

/** Tells everybody the address that they come from. */
export const publicIpAddress = (): string | undefined => {
  const sandbox = process.env.EXPO_PUBLIC_OUTSIDE_BASE_URL;
  return sandbox === undefined ? process.env.EXPO_PUBLIC_PUBLIC_IP_URL : `${sandbox}/ip`;
};
