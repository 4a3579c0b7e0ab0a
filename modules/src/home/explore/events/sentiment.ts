import type { ColorToken } from 'packages/tessel-ui/theme/theme';

type Look = { bg: ColorToken; color: ColorToken };

const looks = new Map<string, Look>([
  ['bearish', { bg: 'subduedDanger', color: 'inkDanger' }],
  ['bullish', { bg: 'subduedSuccess', color: 'inkSuccess' }],
]);

/** How the market is expected to take an event. */
export const getSentimentConfig = (sentiment: string): Look =>
  looks.get(sentiment) ?? { bg: 'subduedWarning', color: 'inkWarning' };

/** Up to the first full stop, exclamation or question mark. */
export const getFirstSentence = (text = ''): string => /^[^.!?]*[.!?]/.exec(text)?.[0] ?? text;
