import type { ViewStyle } from 'react-native';

/** The style of a page whose colour also fills what a wide window leaves beside it. A phone's page leaves nothing. */
export const coloursBeside = (_colour: string | undefined): ViewStyle | undefined => undefined;
