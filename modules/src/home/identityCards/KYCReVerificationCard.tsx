/*
 * Tells the customer on the home how their repeated verification stands, and leads to a sheet with
 * more. The status from useReVerifyKYC picks title, background, text and icon from tables that
 * share the same keys. The sheet can also open through usePrompt, which is told when that is due;
 * a flag kept in the store and in state ends this.
 */
import { KTPIllustration, useReVerifyKYC } from 'modules/identity/public';
import { useTranslation } from 'packages/i18n';
import { ChevronRight, HourGlass, Warning } from 'packages/icons';
import { usePrompt } from 'packages/prompts';
import { customerKey, defaultKVStore } from 'packages/storage';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useState } from 'react';

/** The customer has been told to verify once more. */
const K_STORAGE_HAS_SEEN_REVERIFY_KYC = customerKey('has_seen_reverify_kyc');

/**
 * Holds the statuses that have a card. A new one needs an entry here and in the text and icon
 * tables below. The isOpen field just decides on the arrow: a card without it can still be
 * pressed.
 */
const looks = {
  need_update: { title: 're_kyc.info_box.title', bg: 'subduedDanger', isOpen: true },
  waiting_approval: { title: 're_kyc.state.process.title', bg: 'canvasSecondary', isOpen: false },
  rejected: { title: 're_kyc.state.rejected.title', bg: 'subduedDanger', isOpen: true },
} as const;

/** Asks a verified customer to verify once more. The sheet behind it opens by itself until it has been put away once. */
export function KYCReVerificationCard() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { status, isLoading, formattedDueDate, isPastDueDate, showReVerifyKYCBottomSheet } = useReVerifyKYC('home');
  // The store is read once, on the first render, and a missing value counts as not seen.
  const [hasSeen, setHasSeen] = useState(() => defaultKVStore.getBoolean(K_STORAGE_HAS_SEEN_REVERIFY_KYC) ?? false);
  const remember = () => {
    // The store keeps the answer for later starts, and the state makes the prompt no longer due at
    // once.
    defaultKVStore.set(K_STORAGE_HAS_SEEN_REVERIFY_KYC, true);
    setHasSeen(true);
  };
  usePrompt({
    kind: 'identity',
    // Before its date is known, it would name a wrong one.
    isDue: !isLoading && status === 'need_update' && !hasSeen,
    // The press itself counts: the app may be left before the sheet has gone.
    open: () => showReVerifyKYCBottomSheet({ onClose: remember, onDismiss: remember }),
  });
  // Stands below usePrompt because hooks must not be skipped. It also narrows the status to the
  // keys of the tables.
  if (isLoading || !status || status === 'up_to_date') return null;

  const { title, bg, isOpen } = looks[status];
  // A date that has passed is checked first, so it isn't announced as still to come.
  const text = {
    need_update: isPastDueDate
      ? t('re_kyc.after.info_box.desc')
      : formattedDueDate
        ? t('re_kyc.before.info_box.desc', { date: formattedDueDate })
        : t('re_kyc.undated.info_box.desc'),
    waiting_approval: t('re_kyc.state.process.desc'),
    rejected: t('re_kyc.state.rejected.desc'),
  }[status];
  const icon = {
    need_update: <KTPIllustration />,
    waiting_approval: <HourGlass width={22} height={22} color={colors.inkPrimary} aria-hidden />,
    rejected: <Warning width={22} height={22} color={colors.alertDanger} aria-hidden />,
  }[status];
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="s"
      borderRadius="s"
      mx="m"
      mb="m"
      p="m"
      minHeight={100}
      bg={bg}
      onPress={() => void showReVerifyKYCBottomSheet()}
    >
      <Box flex={1} gap="xxxs">
        <Box flexDirection="row" alignItems="center" gap="xs">
          {icon}
          <Text flex={1} variant="label14" fontFamily="Inter-SemiBold">
            {t(title)}
          </Text>
        </Box>
        <Text variant="label12">{text}</Text>
      </Box>
      {isOpen && <ChevronRight width={22} height={22} color={colors.inkPrimary} aria-hidden />}
    </TouchableOpacity>
  );
}
