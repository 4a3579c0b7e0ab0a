import type { KeyboardEvent } from 'react';
import type { AccessibilityRole, GestureResponderEvent } from 'react-native';
import type * as onPhones from './keyPress';

const keys: Partial<Record<AccessibilityRole, string>> = {
  link: 'Enter',
  checkbox: ' ',
  radio: ' ',
  switch: ' ',
  tab: ' ',
};

const steps: Record<string, number | undefined> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/** The arrow keys choose the next of a group, as they do among a browser's own choices. */
function chooseNext(radio: Element, step: number) {
  const radiosIn = (group: Element) => [
    ...group.querySelectorAll<HTMLElement>('[role=radio]:not([aria-disabled=true])'),
  ];
  let group = radio.parentElement;
  while (group?.parentElement && radiosIn(group).length < 2) group = group.parentElement;
  const radios = group ? radiosIn(group) : [];
  const next = radios.at((radios.indexOf(radio as HTMLElement) + step) % radios.length);
  next?.focus();
  next?.click();
}

/** A browser presses its own buttons and links by key, but not what only has the role of one. */
export const keyPress: typeof onPhones.keyPress = (role, press) => {
  const key = role && keys[role];
  if (!key || !press) return undefined;
  return {
    onKeyDown: (event: KeyboardEvent) => {
      if (event.target !== event.currentTarget) return;
      const step = role === 'radio' && steps[event.key];
      if (step) chooseNext(event.currentTarget, step);
      else if (event.key !== key) return;
      // The space bar would scroll the page.
      event.preventDefault();
      if (!step && !event.repeat) press(event as unknown as GestureResponderEvent);
    },
  };
};
