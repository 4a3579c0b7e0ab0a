export { FiatDepositBottomSheet } from './assets/FiatDepositBottomSheet';
export { FiatWithdrawalBottomSheet } from './assets/FiatWithdrawalBottomSheet';
export { Checkbox } from './controls/Checkbox';
export { Dropdown, type DropdownOption } from './controls/Dropdown';
export { PriceStepper } from './controls/PriceStepper';
export { TimeInForcePicker } from './controls/TimeInForcePicker';
export { openTradeHelp } from './help/openTradeHelp';
export { TradeHelpPage } from './help/pages';
export { TradeStack } from './stack/TradeStack';
