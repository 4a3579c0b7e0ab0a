/*
 * Offers the choice between bank money and coins, once for deposits and once for withdrawals. Each
 * sheet has a constant table of ways; useWays translates it and turns its routes into press
 * handlers, and MoneyWays draws the result and closes the sheet after a press.
 */
import { useTranslation } from 'packages/i18n';
import { Bank, Receive, Send } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';
import { type MoneyWay, MoneyWays } from './MoneyWays';

type Way = {
  Icon: IconComponent;
  /**
   * A translation key here, like text; the tables are made when the module loads, before a
   * component can translate them.
   */
  title: string;
  text: string;
  route: 'TopupRecentScreen' | 'TopUpAssetListScreen' | 'WithdrawScreenV2' | 'WithdrawAssetListScreen';
  testID?: string;
};

const waysIn: Way[] = [
  {
    Icon: Bank,
    title: 'pro.deposit.bank.ewallet.bottomsheet.title.no_currency',
    text: 'pro.deposit.bank.ewallet.bottomsheet.desc',
    route: 'TopupRecentScreen',
    testID: 'btn-deposit-idr',
  },
  {
    Icon: Receive,
    title: 'pro.deposit.crypto_asset.bottomsheet.title',
    text: 'pro.deposit.crypto_asset.bottomsheet.desc',
    route: 'TopUpAssetListScreen',
    testID: 'btn-deposit-crypto',
  },
];
const waysOut: Way[] = [
  {
    Icon: Bank,
    title: 'pro.withdraw.idr_bank.bottomsheet.title',
    text: 'pro.withdraw.idr_bank.bottomsheet.desc',
    route: 'WithdrawScreenV2',
  },
  {
    Icon: Send,
    title: 'withdraw.header.send',
    text: 'pro.withdraw.send_crypto.desc',
    route: 'WithdrawAssetListScreen',
  },
];

type SheetProps = { close: () => void };

/**
 * Calls a hook itself, so it must run on every draw of a sheet and not inside a handler. Icon and
 * testID pass through as they are.
 */
const useWays = (ways: Way[]): MoneyWay[] => {
  const { t } = useTranslation();
  return ways.map(({ title, text, route, ...way }) => ({
    ...way,
    title: t(title),
    text: t(text),
    onPress: () => void navigationService.navigate(route),
  }));
};

/** How money comes in: rupiah or coins. */
export function TopUpBottomSheet({ close }: SheetProps) {
  const { t } = useTranslation();
  return <MoneyWays title={t('pro.deposit.header')} ways={useWays(waysIn)} close={close} />;
}

/** How money goes out. */
export function WithdrawBottomSheet({ close }: SheetProps) {
  const { t } = useTranslation();
  return <MoneyWays title={t('pro.withdraw.header')} ways={useWays(waysOut)} close={close} />;
}
