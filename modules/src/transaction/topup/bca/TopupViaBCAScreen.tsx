import { Form, useForm } from 'modules/shared/form/form';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useGiveWay } from 'modules/shared/screen/useGiveWay';
import { Section } from 'packages/components/states/Section';
import { Button } from 'packages/tessel-ui';
import { useEffect, useMemo } from 'react';
import { FormPage } from '../amount/FormPage';
import { RupiahField } from '../amount/RupiahField';
import type { DepositChannel } from '../channels/api';
import { getNameByEWalletType, K_EWALLET_TYPE_BCA } from '../channels/channels';
import { useQueryTopupBanks } from '../channels/queries';
import { createTopupBCASchema } from './amountSchema';
import { useMutateDepositBCA, useQueryDetailDepositBca } from './queries';

const bcaOf = (channels: DepositChannel[]) =>
  channels.find(({ bank_id }) => bank_id.toLowerCase() === K_EWALLET_TYPE_BCA) ?? null;

/** Asks how much shall come by BCA. With a deposit that is still open the customer sees that one. */
export default function TopupViaBCAScreen() {
  const { route, t } = useCommonProps<'TopupViaBCAScreen'>();
  const giveWay = useGiveWay();
  const { data: limits } = useQueryTopupBanks(bcaOf);
  const charge = useQueryDetailDepositBca();
  const { mutateAsync: deposit, isPending } = useMutateDepositBCA();
  const schema = useMemo(
    () => createTopupBCASchema(limits?.minimum_amount, limits?.maximum_amount),
    [limits?.minimum_amount, limits?.maximum_amount],
  );
  const form = useForm({ schema, defaultValues: { amount: '' }, mode: 'all' });

  const isOpen = charge.data != null;
  useEffect(() => {
    if (isOpen) giveWay('TopupDetailScreen', { bankID: K_EWALLET_TYPE_BCA });
  }, [isOpen, giveWay]);

  const submit = form.handleSubmit(async ({ amount }) => {
    // What failed has been told.
    await deposit(Number(amount)).catch(() => undefined);
  });
  return (
    <Form {...form}>
      <FormPage
        name={getNameByEWalletType(K_EWALLET_TYPE_BCA)!}
        logoUrl={route.params?.logoUrl ?? ''}
        title={t('deposit.section_title.deposit_amount')}
        footer={
          <Button
            disabled={!form.formState.isValid || isPending || charge.data === undefined}
            loading={isPending}
            onPress={() => void submit()}
            testID="btn-deposit-now"
          >
            {t('trade.insufficient_balance_popup.button.deposit')}
          </Button>
        }
      >
        {/* As long as nobody knows of an open deposit, there can't be a new one. */}
        <Section of={charge} loading={<RupiahField />} empty={<RupiahField />} />
      </FormPage>
    </Form>
  );
}
