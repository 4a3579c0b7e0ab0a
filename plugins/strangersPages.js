const { readFileSync, rmSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

const kit = path.dirname(require.resolve('react-native-webview/package.json'));
const android = path.join(kit, 'android/src/main/java/com/reactnativecommunity/webview');

/**
 * Ends a page's question without an answer while something covers the page, or another tab is in view. A page that asks on
 * and on is silenced until it has paused: nobody could get out of it otherwise.
 */
const androidDialogs = `    private long askedAt;
    private int questions;

    private boolean asksOnAndOn() {
        long now = android.os.SystemClock.elapsedRealtime();
        questions = now - askedAt < 10000 ? questions + 1 : 1;
        askedAt = now;
        return questions > 3;
    }

    private boolean isInView(WebView view) {
        android.view.ViewParent parent = view.getParent();
        for (; parent instanceof View; parent = parent.getParent()) {
            if (((View) parent).getAlpha() == 0) return false;
        }
        return view.isShown() && view.hasWindowFocus();
    }

    private boolean refuse(WebView view, android.webkit.JsResult result) {
        if (isInView(view) && !asksOnAndOn()) return false;
        result.cancel();
        return true;
    }

    @Override
    public boolean onJsAlert(WebView view, String url, String message, android.webkit.JsResult result) {
        return refuse(view, result);
    }

    @Override
    public boolean onJsConfirm(WebView view, String url, String message, android.webkit.JsResult result) {
        return refuse(view, result);
    }

    @Override
    public boolean onJsPrompt(
            WebView view, String url, String message, String value, android.webkit.JsPromptResult result) {
        return refuse(view, result);
    }

`;

const iosMayAsk = `/** Nothing covers the page, and no other tab is in view. */
- (BOOL)isInView {
  CGPoint middle = CGPointMake(CGRectGetMidX(self.bounds), CGRectGetMidY(self.bounds));
  return [[self.window hitTest:[self convertPoint:middle toView:nil] withEvent:nil] isDescendantOfView:self];
}

/** A page that asks on and on is silenced until it has paused: nobody could get out of it otherwise. */
- (BOOL)mayAsk {
  static NSTimeInterval askedAt = 0;
  static int questions = 0;
  if (!self.isInView) return NO;
  NSTimeInterval now = NSProcessInfo.processInfo.systemUptime;
  questions = now - askedAt < 10 ? questions + 1 : 1;
  askedAt = now;
  return questions <= 3;
}

`;

/** By file: what stands there, and what takes its place. */
const androidChanges = {
  [path.join(android, 'RNCWebChromeClient.java')]: [
    [
      `    @Override
    public void onPermissionRequest(final PermissionRequest request) {
`,
      `${androidDialogs}    @Override
    public void onPermissionRequest(final PermissionRequest request) {
        request.deny();
    }

    private void askForPermissions(final PermissionRequest request) {
`,
    ],
  ],
  [path.join(android, 'RNCWebViewManagerImpl.kt')]: [
    ['webView.setDownloadListener(DownloadListener {', 'val unusedDownloads = (DownloadListener {'],
  ],
};
const panel = (name, answer) => [
  new RegExp(`(runJavaScript${name}Panel.*\\n(?:\\{\\n)?#if !TARGET_OS_OSX\\n)(.*alertControllerWithTitle:)@""`),
  `$1  if (!self.mayAsk) return completionHandler(${answer});\n$2frame.securityOrigin.host`,
];
const iosChanges = {
  [path.join(kit, 'apple/RNCWebViewImpl.m')]: [
    panel('Alert', ''),
    panel('Confirm', 'NO'),
    panel('TextInput', 'nil'),
    [/\/\*\*\n \* alert\n \*\/\n/, `${iosMayAsk}$&`],
  ],
};

/** Leaves a kit alone that has been changed before, and stops the build at one that looks otherwise than it did. */
function change(changes) {
  for (const [file, replacements] of Object.entries(changes)) {
    const code = readFileSync(file, 'utf8');
    const done = `// Changed by ${path.basename(__filename)}\n`;
    if (code.startsWith(done)) continue;
    const changed = replacements.reduce((text, [from, to]) => {
      const next = text.replace(from, to);
      if (next === text) throw new Error(`The web view has changed: adapt ${done.slice(14, -1)}`);
      return next;
    }, code);
    // Removed first: the package may be shared with other folders by a link.
    rmSync(file);
    writeFileSync(file, done + changed);
  }
}

/**
 * Pages of strangers get no camera and save no files, and what they ask in a dialog names their host and never stands above
 * a page of the app.
 * @type {import('expo/config-plugins').ConfigPlugin}
 */
exports.withStrangersPages = (config) =>
  withDangerousMod(
    withDangerousMod(config, [
      'android',
      (project) => {
        change(androidChanges);
        return project;
      },
    ]),
    [
      'ios',
      (project) => {
        change(iosChanges);
        return project;
      },
    ],
  );
