const ownMachine = /localhost|127\.0\.0\.1|10\.0\.2\.2|\[::1\]|^\//i;

/**
 * Only a debug build may work with the exchange on a developer's machine; any other one ends here.
 * @param {string} applicationId
 * @param {Record<string, string | undefined>} settings
 */
exports.refuseSandbox = (applicationId, settings) => {
  if (applicationId.includes('debug')) return;
  for (const [name, value = ''] of Object.entries(settings)) {
    if (name.startsWith('EXPO_PUBLIC_') && ownMachine.test(value)) {
      throw new Error(`${name} points at a developer's machine, but ${applicationId} is no debug build`);
    }
  }
};

/**
 * Settings that hold a record as JSON; a shell that reads them without their quotes leaves something else.
 * @param {Record<string, string | undefined>} settings
 */
exports.refuseBrokenRecords = (settings) => {
  for (const [name, value] of Object.entries(settings)) {
    if (!value || !/^EXPO_PUBLIC_.*(APPLE_LOGIN_ANDROID|FIREBASE_CONFIG)$/.test(name)) continue;
    try {
      JSON.parse(value);
    } catch {
      throw new Error(`${name} is no JSON: put it between single quotes, as settings.example.env does`);
    }
  }
};
