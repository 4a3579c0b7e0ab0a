/*
 * Lays out the deposit as a self-contained poster with logos, code, facts and supported apps, to
 * be captured through `ref` as a picture. It reuses the parts of the visible page but fixes its
 * own theme and width, so the picture doesn't depend on the customer's colour scheme.
 */
import { useTranslation } from 'packages/i18n';
import { DovraLogoSolid, QrisText } from 'packages/icons';
import { Box, lightTheme, TesselUIThemeProvider, Text } from 'packages/tessel-ui';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import type { Ref } from 'react';
import type { View } from 'react-native';
import { QrisFacts } from './QrisFacts';
import { QrisQrCode } from './QrisQrCode';
import { QrisSupportBanks } from './QrisSupportBanks';
import type { QrisDeposit } from './useQueryQrisDeposit';

/**
 * `deposit` is required, so the poster can be mounted only once a code exists; until then `ref`
 * points to nothing.
 */
type Props = { deposit: QrisDeposit; username: string | undefined; ref: Ref<View> };

/** The code as a poster, for a picture in the phone's library. It is drawn behind the page, where nobody sees it. */
export function QrisSavedCodeImage({ deposit, username, ref }: Props) {
  const { t } = useTranslation();
  // The poster is as wide as the column and the code follows from it: a width of 375 gives a code
  // of 307.
  const width = useColumnWidth();
  // The logos take a raw colour instead of a theme name, so they read it from the same light theme
  // that the provider below sets.
  const { colors } = lightTheme;
  // `collapsable={false}` keeps a native view behind the `ref` on Android, where a plain layout
  // view may be optimised away and leave nothing to capture. As the poster repeats the page's
  // content, it is hidden from screen readers on both platforms.
  return (
    <TesselUIThemeProvider theme={lightTheme}>
      <Box
        ref={ref}
        collapsable={false}
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        position="absolute"
        top={0}
        bg="productPrimary"
        p="xl"
        gap="m"
        style={{ width }}
      >
        <Box flexDirection="row" alignItems="center" justifyContent="space-between">
          <DovraLogoSolid width={75} height={16} color={colors.staticLight} />
          <QrisText width={62} height={24} color={colors.staticLight} />
        </Box>
        <Box>
          <Text variant="h2" color="staticLight">
            {t('deposit.qris.saved_code.title')}
          </Text>
          <Text variant="label14" color="staticLight" mt="xxs">
            {t('deposit.qris.saved_code.desc')}
          </Text>
        </Box>
        <QrisQrCode value={deposit.qr_string} size={width - 68} username={username} />
        <Box bg="staticLight" borderRadius="s" px="m" py="xs">
          <QrisFacts of={{ data: deposit, isError: false }} username={username} />
        </Box>
        <Text variant="label12" color="staticLight">
          {t('deposit.qris.saved_code.label')}
        </Text>
        <Box bg="staticLight" borderRadius="s" px="m" py="xs">
          <QrisSupportBanks />
        </Box>
        <Text variant="label12" color="staticLight">
          {t('deposit.qris.saved_code.label2')}
        </Text>
      </Box>
    </TesselUIThemeProvider>
  );
}
