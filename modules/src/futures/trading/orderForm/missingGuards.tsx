import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { sameCustomer } from 'packages/network';
import { waitForTurn } from 'packages/prompts';
import { BottomSheetService, Button, Text } from 'packages/tessel-ui';
import { type Guard, guardNames } from './family';

export type MissingGuard = {
  guard: Guard;
  /** Why the exchange has refused it. */
  reason?: string;
  /** Its answer was lost, and it may still turn up. */
  isUnknown?: boolean;
};

/**
 * An order stands without its take profit or stop loss. Whoever believes otherwise can lose all of the margin, so it waits
 * for its customer, also when they have logged out.
 */
export async function tellMissingGuards(symbol: string, missing: MissingGuard[], customer = sameCustomer()) {
  await customer.returns();
  waitForTurn({
    kind: 'request',
    open: async () => {
      if (!(await customer.isBack())) return void tellMissingGuards(symbol, missing, customer);
      await BottomSheetService.show({
        renderContent: ({ close }) => <MissingGuards symbol={symbol} missing={missing} close={close} />,
      });
    },
  });
}

type Props = { symbol: string; missing: MissingGuard[]; close: () => void };

function MissingGuards({ symbol, missing, close }: Props) {
  const { t } = useTranslation();
  const nameOf = ({ guard }: MissingGuard) => t(`pro.futures.guards.${guard}.label`);
  const refused = missing.filter(({ isUnknown }) => !isUnknown);
  const about = refused.length ? refused : missing;
  const names = about.length > 1 ? t('pro.futures.guards.both.label') : nameOf(about[0]!);
  const part = refused.length ? 'missing' : 'unknown';
  return (
    <SheetMessage
      title={t(`pro.futures.guards.${part}.title`, { name: names })}
      detail={missing
        .filter(({ reason, isUnknown }) => reason || (isUnknown && refused.length))
        .map((each) => (
          <Text key={each.guard} variant="label14" fontFamily="Inter-SemiBold" textAlign="center" mt="xs">
            {missing.length > 1 && `${t(guardNames[each.guard])}: `}
            {each.reason || t('pro.futures.guards.unknown.label')}
          </Text>
        ))}
      text={t(`pro.futures.guards.${part}.desc`, { market: symbol })}
    >
      <Button onPress={close} testID="btn-close">
        {t('trade.helper.cta')}
      </Button>
    </SheetMessage>
  );
}
