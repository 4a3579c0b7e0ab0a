export { AddTokenFooter } from './AddTokenFooter';
export { TokenSearch } from './search/TokenSearch';
