export { BottomSheetKYCGuard } from './BottomSheetKYCGuard';
