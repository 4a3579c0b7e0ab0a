import { useNavigation } from '@react-navigation/native';
import { CloudService, K_CLOUD_SERVICE } from 'modules/web3-wallet/core/public';
import { ScreenContainer } from 'packages/components';
import { openWebViewScreen } from 'packages/components/links';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { K_LINK_LOST_KEY_BY_LANG, K_LINK_MPC_WALLET_BY_LANG, type LinkByLanguage } from 'packages/config/constants';
import { Trans, useTranslation } from 'packages/i18n';
import { EyeOff } from 'packages/icons/EyeOff';
import type { IconProps } from 'packages/icons/Icon';
import { SwapHorizontal } from 'packages/icons/SwapHorizontal';
import { Box, Text, useNavigationHeader, useTheme } from 'packages/tessel-ui';
import type { ComponentType, ReactElement } from 'react';
import { CloudRow } from './CloudRow';

const isApple = K_CLOUD_SERVICE === CloudService.iCloud;

/** Where the customer's key is backed up, and where it still could be. */
export default function W3WCloudBackupScreen() {
  const { t, i18n } = useTranslation();
  useNavigationHeader({ navigation: useNavigation() });
  const open = (link: LinkByLanguage) => () => void openWebViewScreen(link[i18n.language]);
  const linkTo = (link: LinkByLanguage) => (
    <Text key="link" fontFamily="Inter-SemiBold" color="productPrimary" accessibilityRole="link" onPress={open(link)} />
  );
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView contentContainerStyle={{ padding: 16 }}>
        <Text variant="h2" accessibilityRole="header">
          {t('web3.onboard.title3')}
        </Text>
        <Text variant="label14" color="inkSecondary" mt="xs" mb="m">
          <Trans
            i18nKey="account.cloud_backup.desc"
            components={[<Text key="plain" />, linkTo(K_LINK_MPC_WALLET_BY_LANG)]}
          />
        </Text>
        {isApple && <CloudRow service={CloudService.iCloud} />}
        <CloudRow service={CloudService.gDrive} />
        <Box mt="l" gap="s">
          {isApple && (
            <Note
              Icon={SwapHorizontal}
              textKey="account.cloud_backup.sync_gdrive.notice"
              mark={<Text key="strong" fontFamily="Inter-SemiBold" />}
            />
          )}
          <Note
            Icon={EyeOff}
            textKey="account.cloud_backup.backup_hidden.notice"
            mark={linkTo(K_LINK_LOST_KEY_BY_LANG)}
          />
        </Box>
      </StyledScrollView>
    </ScreenContainer>
  );
}

type NoteProps = { Icon: ComponentType<IconProps>; textKey: string; mark: ReactElement };

function Note({ Icon, textKey, mark }: NoteProps) {
  const { colors } = useTheme();
  return (
    <Box flexDirection="row" gap="s">
      <Box width={24} height={24} borderRadius="full" bg="canvasSecondary" alignItems="center" justifyContent="center">
        <Icon width={16} height={16} color={colors.inkTertiary} aria-hidden />
      </Box>
      <Text variant="label12" color="inkSecondary" flex={1}>
        <Trans i18nKey={textKey} components={[<Text key="plain" />, mark]} />
      </Text>
    </Box>
  );
}
