/*
 * Adds the group and its item to the box itself.
 */
import { CheckboxBox } from './CheckboxBox';
import { CheckboxGroup, CheckboxItem } from './CheckboxGroup';

export const Checkbox = Object.assign(CheckboxBox, { Group: CheckboxGroup, Item: CheckboxItem });
