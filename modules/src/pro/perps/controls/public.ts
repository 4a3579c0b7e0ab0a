// For the trade for practice, which looks like the real one.
export { DashedUnderlineTouchableItem } from './DashedUnderlineTouchableItem';
export { PerpsFormInput } from './PerpsFormInput';
export { PerpsOrderTypeDropDown } from './PerpsOrderTypeDropDown';
