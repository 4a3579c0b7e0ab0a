/*
 * Shows the terms page in a web view, with scrolling of its own switched off because it sits
 * inside the scrolling detail page. Light or dark follows from the canvas colour of the current
 * theme.
 */
import { WebViewAutoHeight } from 'packages/components';
import { getAppVersion } from 'packages/platform/application';
import { useTheme } from 'packages/tessel-ui';
import { isDark } from 'packages/tessel-ui/theme/colour';

/** The page of a campaign's terms, in the app's own theme. */
export function CampaignTerms({ address }: { address: string }) {
  const { colors } = useTheme();
  const mode = isDark(colors.canvasPrimary) ? 'dark' : 'light';
  return (
    <WebViewAutoHeight
      source={{ uri: `${address}?mode=${mode}` }}
      scrollEnabled={false}
      applicationNameForUserAgent={`DovraApp/${getAppVersion()}`}
    />
  );
}
