export { ChannelCards } from './ChannelCards';
export { CodeCellInput } from './CodeCellInput';
export { maskedPhoneNumberFormat, timerFormat, timerFormatWithHours } from './formats';
export { useCountdown } from './useCountdown';
export { useQueryPhoneNumberChannels } from './useQueryPhoneNumberChannels';
