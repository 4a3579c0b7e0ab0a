import type { ViewStyle } from 'react-native';

/** The style of a page whose colour also fills what a wide window leaves beside it. */
export const coloursBeside = (colour: string | undefined) =>
  colour === undefined
    ? undefined
    : ({ boxShadow: `0 0 0 100vmax ${colour}`, clipPath: 'inset(0 -100vmax)' } as ViewStyle);
