import { TextInputBase } from '../form/TextInputBase';
import { withBottomSheet } from './withBottomSheet';
import { withSearchList } from './withSearchList';

/** A field with a handful of choices. */
export const BottomSheetInput = withBottomSheet(TextInputBase);

/** A field with so many choices that they need a search. */
export const SearchListInput = withSearchList(TextInputBase);

/** The look of pickers in the forms of futures. */
export const K_DEFAULT_LIST_INPUT_PROPS = { fullBorder: true, isShowErrorMessage: false, isV2: true, noLabel: true };
