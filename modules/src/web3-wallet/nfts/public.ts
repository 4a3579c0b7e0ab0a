export { W3WNFTHomeList } from './gallery/W3WNFTHomeList';
