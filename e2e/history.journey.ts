import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey('Sari finds every movement of her money again', async ({ customer, exchange }) => {
  const sari = await exchange.hasSari();
  await logIn(customer, sari);
  await customer.opens('/transactions');
  await customer.sees('Instant buy (BTC)');
  await customer.presses('Instant buy (BTC)');
  await customer.sees('Transaction details');
  await customer.sees('Total paid');
  await customer.goesBack();
  await customer.presses('Filter');
  await customer.sees('Any day');
  await customer.presses('From');
  await customer.sees('Mo');
});
