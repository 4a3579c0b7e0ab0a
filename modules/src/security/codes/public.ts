export { BottomSheetKYCExitBlocker } from './BottomSheetKYCExitBlocker';
export { CodeCellInput } from './CodeCellInput';
export { maskedPhoneNumberFormat, timerFormat, timerFormatWithHours } from './formats';
export { useQueryPhoneNumberChannels } from './useQueryPhoneNumberChannels';
