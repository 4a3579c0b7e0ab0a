export { CodeCellInput } from './CodeCellInput';
export { maskedPhoneNumberFormat } from './formats';
