/*
 * Explains withdrawals in a bottom sheet, once for each device. The hook offers the sheet as a
 * guide prompt, due while isOpen holds and the stored flag isn't set. Opening it sets the flag and
 * shows the rows that fit the flow.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { DVQOutline, Fee, StarBlink } from 'packages/icons';
import { usePrompt } from 'packages/prompts';
import { defaultKVStore } from 'packages/storage';
import { BottomSheetService, Box, Button, Text, useTheme } from 'packages/tessel-ui';
import type { Flow } from './routes';

/** Kept for the device: it stays when the customer leaves. */
const K_WITHDRAW_ONBOARDED = 'withdraw_onboarded';

/** Tells once what a withdrawal takes and costs. */
export function useOnboarding(isOpen: boolean, flow: Flow): void {
  usePrompt({
    kind: 'guide',
    isDue: isOpen && defaultKVStore.getString(K_WITHDRAW_ONBOARDED) !== 'true',
    open: () => {
      // Written before the sheet is shown and not when its button is pressed, so a sheet that is
      // dismissed some other way, or cut off because the app is closed, still counts as seen.
      defaultKVStore.set(K_WITHDRAW_ONBOARDED, 'true');
      return BottomSheetService.show({
        renderContent: ({ close }) => <BottomSheetWithdrawOnboardingContent flow={flow} close={close} />,
      });
    },
  });
}

/**
 * The order matters: rowsOf cuts by position, so the row about staking has to stay the third. The
 * text is also the React key of its row and must not occur twice. A row without a detail shows its
 * text alone.
 */
const rows = [
  { Icon: StarBlink, text: 'withdraw.onboard.instant.label', detail: 'withdraw.onboard.instant.label.exception' },
  { Icon: Fee, text: 'withdraw.onboard.fee.label', detail: 'withdraw.onboard.fee.label.per_transaction' },
  { Icon: DVQOutline, text: 'withdraw.onboard.dvq.label' },
];
/** Stakers have free withdrawals from the retail wallet only, so Pro leaves that row out. */
const rowsOf = (flow: Flow) => (flow === 'pro' ? rows.slice(0, 2) : rows);

function BottomSheetWithdrawOnboardingContent({ flow, close }: { flow: Flow; close: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <SheetMessage
      title={t('withdraw.onboard.title')}
      detail={
        <Box gap="m" mt="l">
          {rowsOf(flow).map(({ Icon, text, detail }) => (
            <Box key={text} flexDirection="row" gap="s">
              <Icon width={22} height={22} color={colors.productPrimary} aria-hidden />
              <Text flex={1} variant="label14">
                {t(text)} {detail ? <Text color="inkTertiary">{t(detail)}</Text> : null}
              </Text>
            </Box>
          ))}
        </Box>
      }
    >
      <Button onPress={close}>{t('onboarding.button.understand')}</Button>
    </SheetMessage>
  );
}
