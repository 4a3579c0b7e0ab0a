const { withAppDelegate } = require('expo/config-plugins');

const launch = '    let delegate = ReactNativeDelegate()\n';
// Answers hold balances and log-ins. What earlier versions kept goes first: it is out of reach afterwards.
const noKeptAnswers = `    URLCache.shared.removeAllCachedResponses()
    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0, directory: nil)
`;
const launchEnd = 'didFinishLaunchingWithOptions: launchOptions)\n  }\n';
const openedLinks = `
  public override func application(
    _ app: UIApplication,
    open url: URL,
    options: [UIApplication.OpenURLOptionsKey: Any] = [:]
  ) -> Bool {
    return super.application(app, open: url, options: options)
  }

  public override func application(
    _ application: UIApplication,
    continue userActivity: NSUserActivity,
    restorationHandler: @escaping ([UIUserActivityRestoring]?) -> Void
  ) -> Bool {
    return super.application(application, continue: userActivity, restorationHandler: restorationHandler)
  }
`;

/**
 * Keeps no answers of servers, starts Firebase, and gives the attribution kit the two methods that it wants to add its
 * calls to: their own plugins look for places that the generated AppDelegate no longer has. The plugin listed last changes
 * the file first.
 * @type {import('expo/config-plugins').ConfigPlugin}
 */
exports.withIosAppDelegate = (config) =>
  withAppDelegate(config, (file) => {
    const { contents } = file.modResults;
    if (!contents.includes(launch) || !contents.includes(launchEnd)) {
      throw new Error('The generated AppDelegate.swift has changed: adapt plugins/iosAppDelegate.js');
    }
    file.modResults.contents = contents
      .replace(launch, `${noKeptAnswers}    FirebaseApp.configure()\n${launch}`)
      .replace(launchEnd, launchEnd + openedLinks);
    return file;
  });
