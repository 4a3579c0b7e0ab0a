export { BottomSheetKYCExitBlocker } from './BottomSheetKYCExitBlocker';
export { ChannelCards } from './ChannelCards';
export { CodeCellInput } from './CodeCellInput';
export { maskedPhoneNumberFormat, timerFormat, timerFormatWithHours } from './formats';
export { leaveVerificationButton } from './leaveVerification';
export { useQueryPhoneNumberChannels } from './useQueryPhoneNumberChannels';
