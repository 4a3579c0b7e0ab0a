/*
 * Lists the codes of a reward in bordered boxes under a heading that is given their number. A
 * press on any code reaches the same `onPressCode`, which is not told which code it was.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { VoucherCode } from './VoucherCode';

type Props = { codes: string[]; title?: string; onPressCode: () => void };

/** Every code of one reward. */
export function VoucherCodesBottomSheet({ codes, title, onPressCode }: Props) {
  const { t } = useTranslation();
  // Boxes are keyed by position, so two equal codes do not clash as keys.
  return (
    <Box px="m" pb="m" gap="s">
      <Text variant="h3" textAlign="center" accessibilityRole="header" mb="xs">
        {t('reward.tray.title', { count: codes.length })}
      </Text>
      {codes.map((code, index) => (
        <Box key={index} borderWidth={1} borderColor="outline" borderRadius="s" p="m" gap="xs">
          <Text variant="label16" fontFamily="Inter-SemiBold">
            {title}
          </Text>
          <VoucherCode code={code} onPress={onPressCode} />
        </Box>
      ))}
    </Box>
  );
}
