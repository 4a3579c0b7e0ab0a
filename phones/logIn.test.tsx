/*
 * Takes Sari from a fresh start through email, password and PIN to her home.
 */
import { cleanup } from '@testing-library/react-native/pure';
import { logIn, see } from './person';
import { sariAtHome, startApp } from './phone';

afterAll(cleanup);

test('Sari logs in and chooses a PIN', async () => {
  await startApp();
  await logIn(await sariAtHome());
  await see('Total asset value');
});
