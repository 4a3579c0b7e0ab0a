import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'packages/i18n';
import { Close } from 'packages/icons';
import { shareText } from 'packages/platform/share/text';
import { Box, IconButton, Text, useNavigationHeader } from 'packages/tessel-ui';
import { useClipboard } from 'packages/utils';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { useCallback, useLayoutEffect } from 'react';
import { ShareSocialIcon } from './ShareSocialIcon';

const TITLE_LENGTH = 30;
/** What the buttons beside the title take. */
const BUTTONS = 90;

type PageHeader = {
  title: string;
  /** The page's address, where it may be passed on. */
  address?: string;
  onBack: () => void;
  onClose: () => void;
};

/** A web page's title between the way back through its pages, the way to pass it on and the way out. */
export function usePageHeader({ title, address, onBack, onClose }: PageHeader) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { save } = useClipboard();
  const width = useColumnWidth();
  const shownTitle = title.length > TITLE_LENGTH ? `${title.slice(0, TITLE_LENGTH)}...` : title;

  const headerTitle = useCallback(
    () => (
      <Text
        accessibilityRole="header"
        fontFamily="Inter-SemiBold"
        variant="label14"
        numberOfLines={1}
        style={{ maxWidth: width - 2 * BUTTONS }}
      >
        {shownTitle}
      </Text>
    ),
    [shownTitle, width],
  );
  const share = async (page: string) => {
    if (!(await shareText(page))) await save(page);
  };

  // The browser's tab has a name, too.
  useLayoutEffect(() => navigation.setOptions({ title: shownTitle }), [navigation, shownTitle]);
  useNavigationHeader({
    navigation,
    headerTitle,
    gestureEnabled: false,
    onPressBack: onBack,
    headerRight: (
      <Box flexDirection="row" alignItems="center" gap="xxs">
        {address !== undefined && (
          <IconButton
            variant="icon-20"
            onPress={() => void share(address)}
            accessibilityLabel={t('web_page.share.label')}
          >
            <ShareSocialIcon width={20} height={20} />
          </IconButton>
        )}
        <IconButton variant="icon-24" onPress={onClose} accessibilityLabel={t('snackbar.button.close')}>
          <Close />
        </IconButton>
      </Box>
    ),
  });
}
