export { HomeHeaderV2 } from './header/HomeHeaderV2';
