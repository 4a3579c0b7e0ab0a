/*
 * Lays out the backup page: a heading, an explanation with a link, a row for each cloud on offer,
 * and notes below. isICloudUsed decides whether the iCloud row and the note about syncing to
 * Google Drive appear, while the Google Drive row is there either way. The page holds no backup
 * state of its own, as each CloudRow looks after its own check and upload.
 */
import { useNavigation } from '@react-navigation/native';
import { CloudService, isICloudUsed } from 'modules/web3-wallet/core/public';
import { ScreenContainer } from 'packages/components';
import { openWebViewScreen } from 'packages/components/links';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { K_LINK_LOST_KEY_BY_LANG, K_LINK_MPC_WALLET_BY_LANG, type LinkByLanguage } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { EyeOff } from 'packages/icons/EyeOff';
import type { IconProps } from 'packages/icons/Icon';
import { SwapHorizontal } from 'packages/icons/SwapHorizontal';
import { Box, MarkedText, Text, useNavigationHeader, useTheme } from 'packages/tessel-ui';
import type { ComponentType } from 'react';
import { CloudRow } from './CloudRow';

/** Where the customer's key is backed up, and where it still could be. */
export default function W3WCloudBackupScreen() {
  const { t, i18n } = useTranslation();
  useNavigationHeader({ navigation: useNavigation() });
  // Calling open only builds a handler. The address is looked up when that is pressed, by the
  // language in use then, so link needs an entry for each language the app can be in.
  const open = (link: LinkByLanguage) => () => void openWebViewScreen(link[i18n.language]);
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView contentContainerStyle={{ padding: 16 }}>
        <Text variant="h2" accessibilityRole="header">
          {t('web3.onboard.title3')}
        </Text>
        <MarkedText
          i18nKey="account.cloud_backup.desc"
          marks={['plain', open(K_LINK_MPC_WALLET_BY_LANG)]}
          variant="label14"
          color="inkSecondary"
          mt="xs"
          mb="m"
        />
        {isICloudUsed && <CloudRow service={CloudService.iCloud} />}
        <CloudRow service={CloudService.gDrive} />
        <Box mt="l" gap="s">
          {isICloudUsed && (
            <Note Icon={SwapHorizontal} textKey="account.cloud_backup.sync_gdrive.notice" mark="strong" />
          )}
          <Note
            Icon={EyeOff}
            textKey="account.cloud_backup.backup_hidden.notice"
            mark={open(K_LINK_LOST_KEY_BY_LANG)}
          />
        </Box>
      </StyledScrollView>
    </ScreenContainer>
  );
}

/**
 * mark is what the second part of the text gets: 'strong' for emphasis, or a function, here one
 * that opens a web page.
 */
type NoteProps = { Icon: ComponentType<IconProps>; textKey: string; mark: 'strong' | (() => void) };

/**
 * 'plain' takes the first place in marks, so the caller's mark lands on the second. The icon is
 * hidden from screen readers, which leaves the text to say everything.
 */
function Note({ Icon, textKey, mark }: NoteProps) {
  const { colors } = useTheme();
  return (
    <Box flexDirection="row" gap="s">
      <Box width={24} height={24} borderRadius="full" bg="canvasSecondary" alignItems="center" justifyContent="center">
        <Icon width={16} height={16} color={colors.inkTertiary} aria-hidden />
      </Box>
      <MarkedText i18nKey={textKey} marks={['plain', mark]} variant="label12" color="inkSecondary" flex={1} />
    </Box>
  );
}
