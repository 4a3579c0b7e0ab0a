export { K_STORAGE_FIAT_DEPOSIT_INTRO_VISIBLE_KEY } from './header/constants';
export { HomeHeaderV2 } from './header/HomeHeaderV2';
