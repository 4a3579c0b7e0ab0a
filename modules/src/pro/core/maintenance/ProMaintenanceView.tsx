/*
 * Fills the place of a closed part with an icon, a title and a description, and on request a link
 * to the help pages. It scrolls even though its content is short, because the pull to refresh
 * hangs on the scroll view; the pull and its spinner both come from the Pro group query.
 */
import { useOpenFaqWebview } from 'modules/shared/maintenance/help';
import { RefreshControl } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { Settings } from 'packages/icons/Settings';
import { Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import type { ScrollViewProps } from 'react-native';
import { useProGroupQuery } from '../featureControl/useProGroupQuery';

type Props = Omit<ScrollViewProps, 'children'> & {
  /**
   * Title and description are drawn as they come, so the caller translates them.
   */
  title: string;
  description: string;
  /** The colour of everything in it. */
  color?: ColorToken;
  /**
   * Left out, no link is drawn. The link keeps its own colour, whatever `color` says.
   */
  showCustomerSupport?: boolean;
};

/** In place of a part of Pro that is in maintenance. A pull asks whether that is over. */
export function ProMaintenanceView({ title, description, color = 'inkPrimary', showCustomerSupport, ...props }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { isRefresh, refetchAll } = useProGroupQuery();
  const openHelp = useOpenFaqWebview();
  // The caller's props are spread last, so a `contentContainerStyle` or `refreshControl` among
  // them replaces the one here as a whole, centring or pull included. `flexGrow` lets the content
  // fill the height, without which there is nothing to centre it in.
  return (
    <StyledScrollView
      contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', alignItems: 'center', padding: 16 }}
      refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} tintColor={colors[color]} />}
      {...props}
    >
      <Settings width={64} height={64} color={colors[color]} aria-hidden />
      <Text variant="h3" color={color} textAlign="center" accessibilityRole="header" mt="m">
        {title}
      </Text>
      <Text variant="label14" color={color} textAlign="center" mt="xs">
        {description}
      </Text>
      {showCustomerSupport && (
        <TouchableOpacity onPress={openHelp} accessibilityRole="link" p="m" mt="l">
          <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary">
            {t('general.maintenance.cta')}
          </Text>
        </TouchableOpacity>
      )}
    </StyledScrollView>
  );
}
