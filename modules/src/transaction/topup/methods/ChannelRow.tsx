import { useTranslation } from 'packages/i18n';
import { Cell, MarkedText, Text } from 'packages/tessel-ui';
import { RadioMark } from 'packages/tessel-ui/selection/RadioMark';
import { formatNumber } from 'packages/utils/formatAmount';
import { BankItemLogo } from '../channels/BankItemLogo';

export type ChannelState = 'open' | 'maintenance' | 'closed' | 'waiting';

type Props = {
  name: string;
  logoUrl: string;
  state?: ChannelState;
  /** In rupiah; left out where it isn't known. */
  maximum?: number;
  /** One choice among others, or the way to a page of its own without it. */
  checked?: boolean;
  onPress: () => void;
  testID: string;
};

/** A way to pay rupiah in, and what there is to know about it right now. */
export function ChannelRow({ name, logoUrl, state = 'open', maximum, checked, onPress, testID }: Props) {
  const { t } = useTranslation();
  const isChoice = checked !== undefined;
  const notes = {
    open: maximum ? (
      <MarkedText
        i18nKey="deposit.max_limit.label"
        values={{ max_amount: formatNumber(maximum, 0) }}
        marks={['plain']}
        variant="label12"
        color="inkTertiary"
      />
    ) : undefined,
    maintenance: 'Maintenance',
    closed: t('deposit.bank_transfer.maintenance.bca'),
    waiting: (
      <Text variant="label12" color="inkWarning">
        {t('deposit.waiting_payment.label')}
      </Text>
    ),
  };
  return (
    <Cell
      icon={<BankItemLogo logoUrl={logoUrl} />}
      title={name}
      description={notes[state]}
      descriptionStyle={{ numberOfLines: undefined }}
      disabled={state === 'maintenance' || state === 'closed'}
      value={isChoice ? <RadioMark chosen={checked} /> : undefined}
      decoration={isChoice ? undefined : { variant: 'icon-button' }}
      accessibilityRole={isChoice ? 'radio' : undefined}
      accessibilityState={isChoice ? { checked } : undefined}
      onPress={onPress}
      testIDProps={{ cell: testID, title: 'bank_item_name' }}
    />
  );
}
