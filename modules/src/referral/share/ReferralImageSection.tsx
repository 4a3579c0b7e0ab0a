import { useTranslation } from 'packages/i18n';
import { getApiLevelSync } from 'packages/platform/application';
import { Box, MarkedText, Text } from 'packages/tessel-ui';
import type { BoxProps } from 'packages/tessel-ui/Box';
import { useQueryDovraUsernameMe } from 'packages/username';
import type { ComponentProps } from 'react';
import QRCode from 'react-native-qrcode-svg';
import { useReferralV2Link } from './useReferralV2Link';

type Props = { containerProps?: BoxProps; downloadTextProps?: Partial<ComponentProps<typeof Text>> };

/** Older Android versions draw the tile's shadow strongly enough. */
const tileBorder = getApiLevelSync() > 29 ? 0.5 : 0;

/** The customer's invitation at the foot of a picture that travels to friends. */
export function ReferralImageSection({ containerProps, downloadTextProps }: Props) {
  const { t } = useTranslation();
  const username = useQueryDovraUsernameMe().data?.data.payload?.username;
  const link = useReferralV2Link();
  if (!username) return null;
  return (
    <Box flexDirection="row" alignItems="center" bg="canvasSecondary" px="m" py="s" {...containerProps}>
      {/* A camera reads dark marks on a light ground only, in every theme. */}
      <Box
        width={56}
        height={56}
        alignItems="center"
        justifyContent="center"
        bg="staticLight"
        borderRadius="xxs"
        borderWidth={tileBorder}
        borderColor="canvasOutline"
        shadowVariant="shadowXs"
        testID="qr-code-container"
      >
        {link ? <QRCode value={link} size={52} /> : null}
      </Box>
      <Box flex={1} ml="s">
        <MarkedText i18nKey="pro.futures.share_pnl.qr.desc" values={{ username }} marks={['plain', 'strong']} />
        <Text variant="label12" color="inkTertiary" testID="btn-download" {...downloadTextProps}>
          {t('pro.futures.share_pnl.qr.download.cta')}
        </Text>
      </Box>
    </Box>
  );
}
