export { W3WNFTHomeList } from './gallery/W3WNFTHomeList';
export { W3WNFTList } from './grid/W3WNFTList';
export { NothingFound } from './search/NothingFound';
