/*
 * Shows a searchable list of tokens in which each row has a switch, with a button in the header
 * that leads to the form for adding one. A banner above the list explains the screen until it is
 * closed. That choice is kept in the key-value store, so it outlasts the screen.
 */
import { useNavigation } from '@react-navigation/native';
import { ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { Close } from 'packages/icons/Close';
import { navigationService } from 'packages/navigation';
import { defaultKVStore } from 'packages/storage';
import { Box, Button, IconButton, Text, useNavigationHeader } from 'packages/tessel-ui';
import { useSyncExternalStore } from 'react';
import { TokenSearch } from '../search/TokenSearch';

/** Which tokens the wallet shows. */
export default function W3WManageTokenScreen() {
  const { t } = useTranslation();
  useNavigationHeader({
    navigation: useNavigation(),
    title: t('web3.manage_token.header'),
    headerRight: (
      <Button variant="text-button" onPress={() => void navigationService.navigate('W3WAddCustomTokenScreen')}>
        {t('web3.manage_token.add.cta')}
      </Button>
    ),
  });
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      <BannerDisclaimerInfo />
      <TokenSearch screen="W3WManageTokenScreen" useTokenSettingsData showNativeToken={false} isManageToken />
    </ScreenContainer>
  );
}

/**
 * Closing the banner is remembered under this key; a new name would bring it back for everybody
 * who has closed it.
 */
const KEY = 'MANAGE_TOKEN_INFO';
/**
 * Nothing stored counts as wanted. It returns a plain boolean, which useSyncExternalStore can
 * compare between reads without rendering forever.
 */
const isWanted = () => defaultKVStore.getBoolean(KEY) ?? true;

/** Stands there until it has been read. */
function BannerDisclaimerInfo() {
  const { t } = useTranslation();
  // Closing only writes to the store. The subscription then reads false and takes the banner away,
  // with no local state to keep in step.
  if (!useSyncExternalStore(defaultKVStore.subscribe, isWanted)) return null;
  return (
    <Box flexDirection="row" alignItems="flex-start" bg="subduedWarning" pl="m" py="xs">
      <Box flex={1} py="xs">
        <Text variant="label14" fontFamily="Inter-SemiBold">
          {t('web3.manage_token.disclaimer.title')}
        </Text>
        <Text variant="label12" color="inkSecondary">
          {t('web3.manage_token.disclaimer.desc')}
        </Text>
      </Box>
      <IconButton onPress={() => defaultKVStore.set(KEY, false)} accessibilityLabel={t('snackbar.button.close')}>
        <Close width={16} height={16} />
      </IconButton>
    </Box>
  );
}
