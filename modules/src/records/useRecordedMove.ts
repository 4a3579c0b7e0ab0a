import { navigationService } from 'packages/navigation/navigationService';
import { type FetchConfig, useMoneyRequest } from 'packages/network';
import type { BodyOf } from 'packages/network/types';
import { type Revenue, useTracking } from 'packages/tracking';
import type { TransactionRecord, TransactionType } from './types';
import { useNewTransaction } from './useNewTransaction';

type Move<Input, Config extends FetchConfig> = {
  /** Under which type the history will tell of it. */
  type: TransactionType;
  currencyGroup: string;
  request: (input: Input) => Config;
  /** Tells it from other moves of this type that may happen at the same moment. */
  matches?: (record: TransactionRecord, input: Input) => boolean;
  /** What the exchange has answered, when that was lost and only the record is there. */
  answerOf: (record: TransactionRecord) => BodyOf<Config>;
  revenue: (input: Input) => Revenue;
};

/** Moves money into one of the exchange's products or out of it; the history tells what a lost answer would have. */
export function useRecordedMove<Input, Config extends FetchConfig>({
  type,
  currencyGroup,
  request,
  matches,
  answerOf,
  revenue,
}: Move<Input, Config>) {
  const noteHistory = useNewTransaction();
  const tracking = useTracking();
  const { press, isBusy } = useMoneyRequest(async (input: Input) => {
    const findNew = await noteHistory(
      { txType: type, currency: currencyGroup },
      matches && ((record) => matches(record, input)),
    );
    return {
      request: request(input),
      lookUp: async (ask) => {
        const record = await findNew(ask);
        return record && answerOf(record);
      },
      showList: () => navigationService.reset('TransactionHistoryScreen'),
    };
  });
  return {
    isBusy,
    press: async (input: Input) => {
      const outcome = await press(input);
      if (outcome.is === 'done') tracking.revenue(revenue(input));
      return outcome;
    },
  };
}
