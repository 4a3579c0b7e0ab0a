const { withAppDelegate } = require('expo/config-plugins');

const launch = '    let delegate = ReactNativeDelegate()\n';
// Answers hold balances and log-ins. What earlier versions kept goes first: it is out of reach afterwards.
const noKeptAnswers = `    URLCache.shared.removeAllCachedResponses()
    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0, directory: nil)
`;
const factory = '  // Extension point for config-plugins\n';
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

const ownRoot = `${factory}
  override func createRootViewController() -> UIViewController {
    return RootViewController()
  }
`;
// Who is asked for the look of clock, signal and battery has to answer itself: the kit that draws the screens would pass the
// question on to the topmost one, which knows nothing of the app's theme.
const rootClass = `
class RootViewController: ExpoRootViewController {
  override var childForStatusBarStyle: UIViewController? { nil }
  override var childForStatusBarHidden: UIViewController? { nil }
}
`;

/**
 * Keeps no answers of servers, gives the status bar the app's own look, starts Firebase, and gives the attribution kit the
 * two methods that it wants to add its calls to: their own plugins look for places that the generated AppDelegate no longer
 * has. The plugin listed last changes the file first.
 * @type {import('expo/config-plugins').ConfigPlugin}
 */
exports.withIosAppDelegate = (config) =>
  withAppDelegate(config, (file) => {
    const { contents } = file.modResults;
    if (![launch, launchEnd, factory].every((place) => contents.includes(place))) {
      throw new Error('The generated AppDelegate.swift has changed: adapt plugins/iosAppDelegate.js');
    }
    file.modResults.contents = contents
      .replace(launch, `${noKeptAnswers}    FirebaseApp.configure()\n${launch}`)
      .replace(launchEnd, launchEnd + openedLinks)
      .replace(factory, ownRoot)
      .concat(rootClass);
    return file;
  });
