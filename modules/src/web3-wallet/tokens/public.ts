export { TokenSearch } from './search/TokenSearch';
