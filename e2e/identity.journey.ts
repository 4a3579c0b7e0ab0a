/*
 * Watches an identity check from pending to approved on an open account page, which must learn of
 * the approval without a reload.
 */
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey(
  'Sari learns of her approval without a touch, and nobody calls her unverified before',
  async ({ customer, exchange }) => {
    const record = { reason: '', data: { full_name: 'Sari Lestari', id_type: 'KTP' } };
    const sari = await exchange.hasCustomer({ kyc: { ...record, status: 'pending' } });
    await logIn(customer, sari);

    // Planned before the page opens, so its first loads fail. While the status is unknown, the
    // page may not offer verification.
    await exchange.plans({ url: '/v1/kyc', email: sari.email, status: 502, times: 2 });
    await customer.opens('/settings/account');
    await customer.sees("We couldn't load this");
    await customer.doesNotSee('Verify identity');
    await customer.sees("We're checking your identity");

    await exchange.decides(sari, { ...record, status: 'approved' });
    await customer.sees('Identity verified');
  },
);
