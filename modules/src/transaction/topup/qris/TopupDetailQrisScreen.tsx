import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { LoadingCircleDovraLogo } from 'packages/components/loaders';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { QrisText } from 'packages/icons';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useQueryDovraUsernameMe } from 'packages/username';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { useRef } from 'react';
import type { View } from 'react-native';
import { TopupInstructionSection } from '../instructions/TopupInstructionSection';
import { DefaultWalletBox } from '../settings/DefaultWalletBox';
import { useQueryEWalletSetting } from '../settings/queries';
import { useDepositHeader } from '../useDepositHeader';
import { QrisFacts } from './QrisFacts';
import { QrisQrCode } from './QrisQrCode';
import { QrisSavedCodeImage } from './QrisSavedCodeImage';
import { QrisSupportBanks } from './QrisSupportBanks';
import { useQueryQrisDeposit } from './useQueryQrisDeposit';
import { useSaveQrisCode } from './useSaveQrisCode';

/** A code that any bank or e-wallet can pay. */
export default function TopupDetailQrisScreen() {
  const { i18n, route, t } = useCommonProps<'TopupDetailQrisScreen'>();
  const { amount, bankId } = route.params;
  const width = useColumnWidth();
  const deposit = useQueryQrisDeposit({ amount });
  const { data: setting } = useQueryEWalletSetting(bankId);
  const username = useQueryDovraUsernameMe().data?.data.payload?.username;
  const poster = useRef<View>(null);
  const { save, isSaving } = useSaveQrisCode(poster);
  useDepositHeader();

  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      {deposit.data && <QrisSavedCodeImage ref={poster} deposit={deposit.data} username={username} />}
      <StyledScrollView
        flex={1}
        bg="canvasPrimary"
        contentContainerStyle={{ padding: 16, gap: 16 }}
        refreshControl={<RefreshControl refreshing={deposit.isRefetching} onRefresh={() => void deposit.refetch()} />}
      >
        <Section
          of={deposit}
          loading={<LoadingCode />}
          failed={(retry) => (
            <ErrorCard
              title={t('deposit.qris.error.title')}
              description={t('deposit.qris.error.desc')}
              ctaText={t('deposit.qris.error.button')}
              ctaAction={retry}
            />
          )}
        >
          {({ qr_string }) => (
            <Box alignItems="center" gap="s">
              <QrisText />
              <QrisQrCode value={qr_string} size={width - 64} username={username} />
            </Box>
          )}
        </Section>
        <Box borderWidth={1} borderColor="canvasOutline" borderRadius="s" overflow="hidden">
          <Box px="m" py="xs">
            <QrisFacts of={deposit} username={username} />
          </Box>
          <Box bg="canvasSecondary" p="m" gap="xs">
            <Text variant="label12" color="inkSecondary">
              {t('deposit.qris.how_to_pay.desc')}
            </Text>
            <QrisSupportBanks />
            <Text variant="label12" color="inkSecondary">
              {t('deposit.qris.how_to_pay.desc2')}
            </Text>
            <Button
              mt="xs"
              disabled={!deposit.data}
              loading={isSaving || deposit.isLoading}
              onPress={() => void save()}
              testID="btn-save-code"
            >
              {t('deposit.qris.save_code.cta')}
            </Button>
          </Box>
        </Box>
        <DefaultWalletBox />
        <TopupInstructionSection
          uri={i18n.language === 'en' ? setting?.depositInstructionUrl_EN : setting?.depositInstructionUrl_ID}
        />
      </StyledScrollView>
    </ScreenContainer>
  );
}

function LoadingCode() {
  const { t } = useCommonProps();
  return (
    <Box alignItems="center" justifyContent="center" gap="m" minHeight={280}>
      <LoadingCircleDovraLogo />
      <Text variant="label14" color="inkSecondary">
        {t('deposit.qris.loading.label')}
      </Text>
    </Box>
  );
}
