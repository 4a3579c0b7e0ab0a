/*
 * Shows three reasons to stake, each an icon beside a translated text, above one button that calls
 * the close callback it was given.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { DVQOutline, Referral, Stake } from 'packages/icons';
import { Box, Button, Text, useTheme } from 'packages/tessel-ui';

/**
 * The place in this list picks the text: index 0 goes with desc1 and index 2 with desc3.
 * Reordering the icons pairs them with other texts, and a fourth icon needs a desc4 key.
 */
const reasons = [DVQOutline, Referral, Stake];

/** Tells what staking is. */
export function StakingInformationBottomSheet({ close }: { close: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <SheetMessage
      title={t('dvq.popup.what_is_staking.title')}
      detail={
        <Box mt="m" gap="m">
          {reasons.map((Icon, index) => (
            <Box key={index} flexDirection="row" alignItems="center" gap="s">
              <Icon color={colors.productPrimary} aria-hidden />
              <Text flex={1} variant="label14">
                {t(`dvq.popup.what_is_staking.desc${index + 1}`)}
              </Text>
            </Box>
          ))}
        </Box>
      }
    >
      <Button onPress={close}>{t('dvq.popup.what_is_staking.cta')}</Button>
    </SheetMessage>
  );
}
