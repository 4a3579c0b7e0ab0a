/*
 * Opens an instruction sheet through the prompt queue once per device store, and closes it when
 * the page that asked for it goes away. The hook decides whether the sheet is due and keeps its
 * close function in a ref; the sheet component shows the amount and the name, and holds its button
 * back for a few seconds.
 */
import { useCountdown } from 'modules/shared/controls/useCountdown';
import { Bullets } from 'modules/shared/rows/Bullets';
import { K_STORAGE_HAS_SEEN_BOTTOM_SHEET_BCA } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { usePrompt } from 'packages/prompts';
import { defaultKVStore } from 'packages/storage';
import { BottomSheetService, Box, Button, Text } from 'packages/tessel-ui';
import { useEffect, useRef } from 'react';
import { UniqueAmount } from './UniqueAmount';

const READING_S = 5;

type Props = { transferAmount: string; fullNameUser: string };

/** The first deposit by BCA explains why amount and sender must match. */
export function useShowInstructionOnce(isDue: boolean, { transferAmount, fullNameUser }: Props): void {
  // Does nothing until the sheet has rendered, so a page that leaves before that can still run its
  // cleanup.
  const closeSheet = useRef(() => {});
  usePrompt({
    kind: 'guide',
    isDue: isDue && !defaultKVStore.getBoolean(K_STORAGE_HAS_SEEN_BOTTOM_SHEET_BCA),
    open: () => {
      // Set on opening and not on the button, so a sheet that is closed because the page went away
      // doesn't come back on the next visit.
      defaultKVStore.set(K_STORAGE_HAS_SEEN_BOTTOM_SHEET_BCA, true);
      return BottomSheetService.show({
        renderContent: ({ close }) => {
          // Taken over at each render of the content. The cleanup below reads the ref only when it
          // runs, and so calls the latest function even though its effect has no dependencies.
          closeSheet.current = close;
          return <DepositInstructionBCABottomSheet {...{ close, transferAmount, fullNameUser }} />;
        },
      });
    },
  });
  // It speaks of this deposit, and is over with it.
  useEffect(() => () => closeSheet.current(), []);
}

function DepositInstructionBCABottomSheet({ close, fullNameUser, transferAmount }: Props & { close: () => void }) {
  const { t } = useTranslation();
  // While seconds are left the button is disabled and its label carries them, from 5 down to 1; at
  // 0 the bare label returns.
  const { seconds } = useCountdown(READING_S);
  const cta = t('deposit.bca.onboarding.bottom_sheet.cta');
  return (
    <Box px="m" pb="m">
      <Text variant="h3" textAlign="center" accessibilityRole="header">
        {t('deposit.name_matching.bottom_sheet.title')}
      </Text>
      <Box bg="canvasSecondary" borderRadius="s" p="m" my="m" gap="xxxs">
        <Text variant="label12" color="inkTertiary">
          {t('history.\u200bdetail.\u200btransfer_amount.\u200blabel')}
        </Text>
        <UniqueAmount>{transferAmount}</UniqueAmount>
        <Text variant="label12" color="inkTertiary" mt="xs">
          {t('deposit.bank_transfer.account_name')}
        </Text>
        <Text variant="label14" fontFamily="Inter-SemiBold">
          {fullNameUser}
        </Text>
      </Box>
      <Bullets of={[t('deposit.name_matching.bottom_sheet.desc1'), t('deposit.name_matching.bottom_sheet.desc2')]} />
      <Text variant="label12" color="inkTertiary" my="m">
        {t('deposit.name_matching.bottom_sheet.disclaimer')}
      </Text>
      <Button disabled={seconds > 0} onPress={close}>
        {seconds > 0 ? `${cta} (${seconds})` : cta}
      </Button>
    </Box>
  );
}
