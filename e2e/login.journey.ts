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
  // Whoever goes back has changed their mind, however late the answer comes.
  await exchange.plans({ url: '/v3/user/login/email', delay: 2000 });
  const lateAnswer = customer.page.waitForResponse(/login\/email/);
  await customer.presses('Log in');
  await customer.goesBack();
  await lateAnswer;
  await customer.presses('Log in with email');
  await customer.types('Email', sari.email);
  await customer.types('Password', sari.password);
  await customer.presses('Log in');
  await choosePin(customer);

  // Nobody who finds the app open chooses another PIN by going back.
  await customer.goesBack();
  await customer.isOnTab('Home');
});
