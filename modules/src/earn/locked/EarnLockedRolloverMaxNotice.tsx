/*
 * Shows a notice under a deposit that the exchange has labelled as over the limit, with a link
 * that changes its renewal to the principal alone. The help button opens a sheet with the reasons,
 * which offers the same change and a way to the rates. Both ways run through `change`, and so
 * through one mutation with one pending state.
 */
import { Bullets } from 'modules/shared/rows/Bullets';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import {
  BottomSheetService,
  Box,
  Button,
  IconButton,
  SnackbarService,
  Text,
  TouchableOpacity,
  useTheme,
} from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import type { LockedEarnPosition } from '../api';
import { useMutateEarnLockedChangeRollOver } from '../moves';

type Props = { currencyGroup: string; item: LockedEarnPosition };

/** For a deposit that won't fit its product together with its interest: offers to lock the principal alone again. */
export function EarnLockedRolloverMaxNotice({ currencyGroup, item }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Both ids are needed: the first for the request, the second for the cached detail of the same
  // deposit.
  const { label, earn_transaction_id: earnTransactionId, transaction_id: transactionId } = item;
  const { mutate, isPending } = useMutateEarnLockedChangeRollOver({ currencyGroup, earnTransactionId, transactionId });
  // Stands below the hooks, since React needs them called in the same order on each render, also
  // when there is nothing to show. A label of another type is passed over, even if it is to be
  // shown.
  if (!label?.is_show || label.label_type !== 'max_limit') return null;

  // Takes effect at once, without a question in between. The notice isn't hidden here: it goes
  // when the list is fetched again and the deposit comes without this label.
  const change = () =>
    mutate('principal', {
      onSuccess: () =>
        void SnackbarService.show({ type: 'success', description: t('earn.locked.reinvest.notice.snackbar') }),
    });
  // Goes into the first bullet only. Without a figure from the exchange the limit reads 0.
  const limit = { currency: currencyGroup, max_balance: bn(label.detail?.max_limit ?? 0).toFormat() };
  const explain = () =>
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <SheetMessage
          title={t('earn.locked.reinvest.notice.title')}
          detail={
            <Box mt="m">
              <Bullets
                of={[
                  t('earn.locked.reinvest.notice.desc1', limit),
                  t('earn.locked.reinvest.notice.desc2'),
                  t('earn.locked.reinvest.notice.desc3'),
                ]}
              />
            </Box>
          }
        >
          <Button
            onPress={() => {
              // The sheet doesn't wait for the answer. Progress shows in the notice behind it,
              // whose link is disabled and reads as loading until the request is done.
              close();
              change();
            }}
          >
            {t('earn.locked.reinvest.notice.cta1')}
          </Button>
          <Button
            variant="secondary"
            onPress={() => {
              close();
              void navigationService.push('EarnBonusRateDetailScreenV2');
            }}
          >
            {t('earn.locked.reinvest.notice.cta2')}
          </Button>
        </SheetMessage>
      ),
    });
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      bg="subduedProduct"
      borderRadius="s"
      mx="m"
      mb="m"
      pl="m"
      pr="xs"
      py="xs"
    >
      <Box flex={1}>
        <Text variant="label12" fontFamily="Inter-SemiBold">
          {t('earn.locked.reinvest.notice')}
        </Text>
        <TouchableOpacity
          alignSelf="flex-start"
          hitSlop={10}
          mt="xxxs"
          disabled={isPending}
          onPress={change}
          testID="btn-renew-principal"
        >
          <Text variant="label12" fontFamily="Inter-SemiBold" color="productPrimary">
            {t(isPending ? 'loading.general' : 'earn.locked.reinvest.button_text')}
          </Text>
        </TouchableOpacity>
      </Box>
      <IconButton variant="icon-20" accessibilityLabel={t('earn.locked.reinvest.notice.help')} onPress={explain}>
        <HelpOutline width={20} height={20} color={colors.inkSecondary} />
      </IconButton>
    </Box>
  );
}
