/*
 * Lists the sessions of the current wallet and lets the customer end one of them or all. Both
 * buttons go through end, which covers the screen while the work runs and then reports the outcome
 * in a snackbar. The rows come from the session store by way of useSessions, so nothing here
 * removes a row by hand: it goes when the store is updated.
 */
import { useNavigation } from '@react-navigation/native';
import { type Dapp, hostOf, nameOf } from 'modules/web3-wallet/dapps/public';
import { DappLogo } from 'modules/web3-wallet/parts/public';
import { ScreenContainer } from 'packages/components';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { Close, Shield } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import type { Session } from 'packages/platform/walletConnect/types';
import { Box, Button, IconButton, SnackbarService, Text, useNavigationHeader, useTheme } from 'packages/tessel-ui';
import { disconnect, disconnectAll } from '../connections';
import { useSessions } from '../sessions';

/**
 * Only the name and the host are filled in, hence the cast. Anything else that nameOf came to read
 * from a Dapp would be undefined here.
 */
const siteOf = ({ name, url }: Session) => nameOf({ name, host: hostOf(url) } as Dapp);

/** The dapps that see the wallet's addresses and may ask it for signatures. */
export default function WCConnectedSitesScreen() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const sessions = useSessions();
  useNavigationHeader({ navigation: useNavigation(), title: t('web3.wallet_connect.connections.header') });

  // The message appears only after the work has resolved; a rejection leads to the danger snackbar
  // instead and leaves the customer on this screen. With isLast the stack is reset to the main
  // screen first, and the snackbar is shown after that. Ending a single session never sets isLast,
  // so the customer stays here even when the list becomes empty.
  const end = async (work: () => Promise<void>, message: string, isLast = false) => {
    try {
      await coverWhile(work);
      if (isLast) await navigationService.reset('W3WMainScreen');
      SnackbarService.show({ description: message });
    } catch {
      SnackbarService.show({ type: 'danger', description: t('web3.wallet_connect.not_disconnected.snackbar') });
    }
  };

  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledFlatList
        data={sessions}
        keyExtractor={({ topic }) => topic}
        ListHeaderComponent={
          <Box
            flexDirection="row"
            alignItems="center"
            gap="s"
            mx="m"
            my="s"
            p="s"
            bg="canvasSecondary"
            borderRadius="s"
          >
            <Shield color={colors.inkSecondary} aria-hidden />
            <Text flex={1} color="inkSecondary">
              {t('web3.wallet_connect.connections.notice')}
            </Text>
          </Box>
        }
        renderItem={({ item }) => {
          // Worked out once for the row, its label for screen readers and the snackbar. The
          // snackbar's text is put together at the press, before the session is gone, so it can
          // still name the site.
          const site = siteOf(item);
          return (
            <Box flexDirection="row" alignItems="center" gap="s" px="m" minHeight={64}>
              {item.icon ? <DappLogo imageUrl={item.icon} size={24} /> : null}
              <Box flex={1}>
                <Text fontFamily="Inter-SemiBold" numberOfLines={1}>
                  {site}
                </Text>
                <Text variant="label12" color="inkSecondary" numberOfLines={1}>
                  {hostOf(item.url)}
                </Text>
              </Box>
              <IconButton
                onPress={() =>
                  void end(() => disconnect(item.topic), t('web3.wallet_connect.site_disconnected.snackbar', { site }))
                }
                accessibilityLabel={t('web3.wallet_connect.disconnect.label', { site })}
                testID={`btn-disconnect-${item.name}`}
              >
                <Close />
              </IconButton>
            </Box>
          );
        }}
      />
      {sessions.length > 0 && (
        <Box p="m">
          <Button
            variant="danger"
            onPress={() => void end(disconnectAll, t('web3.wallet_connect.all_disconnected.snackbar'), true)}
            testID="btn-disconnect-all"
          >
            {t('web3.wallet_connect.connections.disconnect.cta')}
          </Button>
        </Box>
      )}
    </ScreenContainer>
  );
}
