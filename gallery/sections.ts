/*
 * Maps page names to functions that import the page's module, so a page is loaded only when its
 * function is called. The type requires each module to have a component as its default export.
 * Keys are plain strings, so a name without an entry gives undefined and must be checked before
 * the call.
 */
import type { ComponentType } from 'react';

/** One page for each family of controls. A page shows every control of the family in every state. */
export const sections: Record<string, () => Promise<{ default: ComponentType }>> = {
  // The paths are written out because bundlers find dynamically imported modules by their literal
  // text.
  buttons: () => import('./buttons'),
  messages: () => import('./messages'),
  rows: () => import('./rows'),
  choices: () => import('./choices'),
  fields: () => import('./fields'),
  navigation: () => import('./navigation'),
  touch: () => import('./touch'),
  tokens: () => import('./tokens'),
  loaders: () => import('./loaders'),
  popups: () => import('./popups'),
  lists: () => import('./lists'),
  states: () => import('./states'),
  share: () => import('./share'),
  connection: () => import('./connection'),
  icons: () => import('./icons'),
  amount: () => import('./amount'),
  pin: () => import('./pin'),
  security: () => import('./security'),
  forms: () => import('./forms'),
  controls: () => import('./controls'),
  headers: () => import('./headers'),
  offers: () => import('./offers'),
  requests: () => import('./requests'),
  referral: () => import('./referral'),
};
