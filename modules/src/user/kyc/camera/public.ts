export { PassportMask } from './PassportMask';
export { useImagePicker } from './useImagePicker';
