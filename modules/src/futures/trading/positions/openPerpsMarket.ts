/*
 * Leads to the trading screen of the given futures market.
 */
import { navigationService } from 'packages/navigation';

export const openPerpsMarket = (symbol: string): void =>
  void navigationService.navigate('PerpsTradeStack', { screen: 'PerpsTradeScreen', params: { symbol } });
