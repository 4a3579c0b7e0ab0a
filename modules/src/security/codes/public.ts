export { BottomSheetKYCExitBlocker } from './BottomSheetKYCExitBlocker';
export { ChannelCards } from './ChannelCards';
export { CodeCellInput } from './CodeCellInput';
export { maskedPhoneNumberFormat, timerFormat, timerFormatWithHours } from './formats';
export { leaveVerificationButton } from './leaveVerification';
export { useCountdown } from './useCountdown';
export { useQueryPhoneNumberChannels } from './useQueryPhoneNumberChannels';
