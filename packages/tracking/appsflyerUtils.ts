import { attribution } from 'packages/platform/attribution';

/** Starts attribution, follows its links and makes new ones. */
export const appsflyerUtils = {
  init: attribution.start,
  deeplinkSubscriber: attribution.onDeepLink,
  oneLinkBuilder: attribution.createLink,
};
