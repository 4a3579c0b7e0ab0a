import { journey } from './frame/journey.ts';
import { choosePin } from './frame/logIn.ts';

journey('Sari logs in and protects her phone with a PIN', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer();

  await customer.opens();
  await customer.presses('Log in');
  await customer.presses('Log in with email');
  await customer.types('Email', sari.email);
  await customer.types('Password', 'not-her-password');
  await customer.presses('Log in');
  await customer.sees({ en: "That email or password doesn't match.", id: 'Email atau kata sandi belum cocok.' });

  await customer.types('Password', sari.password);
  // While the exchange decides nothing else starts, and no step back leads away.
  await exchange.plans({ url: '/v3/user/login/email', delay: 2000 });
  await customer.presses('Log in');
  await customer.sees('Loading...');
  await customer.page.goBack();
  await customer.sees('Choose a 6-digit PIN');
  // There is no other way on.
  await customer.goesBack();
  await choosePin(customer);

  // Nobody who finds the app open chooses another PIN by going back.
  await customer.goesBack();
  await customer.isOnTab('Home');
});
