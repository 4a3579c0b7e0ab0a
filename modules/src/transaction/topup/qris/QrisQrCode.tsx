/*
 * Draws the QRIS code and, if an experiment is on, a label with the customer's username over its
 * lower part. The page and the saved poster share it, so both show the same code and label, each
 * at its own size.
 */
import { ScannableCode } from 'modules/shared/controls/ScannableCode';
import { useQueryExperiment } from 'packages/experiments';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';

export function useIsQrisUsernameEnabled() {
  const { data, ...query } = useQueryExperiment('qris-username-overlay', undefined, { meta: { persist: false } });
  // `data` becomes a plain boolean here: it is also false while the experiment has no answer, so
  // the label stays away until the value is known to be 'on'.
  return { ...query, data: data?.value === 'on' };
}

type Props = { value: string | undefined; size: number; username: string | undefined };

/** The code that a payer scans. Some customers read their own name on it. */
export function QrisQrCode({ value, size, username }: Props) {
  const { t } = useTranslation();
  // The label needs three things at once: a code to lie on, the experiment, and a username.
  const { data: hasName } = useIsQrisUsernameEnabled();
  return (
    <Box alignItems="center">
      <ScannableCode value={value} size={size} />
      {value && hasName && username ? (
        <Box
          position="absolute"
          bottom={30}
          px="xs"
          py="xxxs"
          borderRadius="xxs"
          style={{ backgroundColor: 'rgba(255,255,255,0.88)' }}
        >
          <Text variant="label10" color="staticDark" textAlign="center">
            {t('deposit.qris.username.label')}
          </Text>
          <Text variant="label12" fontFamily="Inter-SemiBold" color="staticDark" textAlign="center">
            {username}
          </Text>
        </Box>
      ) : null}
    </Box>
  );
}
