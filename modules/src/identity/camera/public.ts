export { CameraPage } from './CameraPage';
export { CodeScanner } from './CodeScanner';
export { ContentAwareCamera } from './ContentAwareCamera';
export { IdentityCardMask } from './masks/IdentityCardMask';
export { PassportMask } from './masks/PassportMask';
export { PassportSelfieCardMask } from './masks/PassportSelfieCardMask';
export { ScanBand } from './ScanBand';
export { useImagePicker } from './useImagePicker';
