// For the history, and for the trade for practice, which looks like the real one.
export { DashedUnderlineTouchableItem } from './DashedUnderlineTouchableItem';
export { explain } from './explain';
export { PerpsFormInput } from './PerpsFormInput';
export { PerpsOrderTypeDropDown } from './PerpsOrderTypeDropDown';
