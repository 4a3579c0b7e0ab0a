import { useRef } from 'react';
import type { View } from 'react-native';
import { Box, type BoxProps } from '../Box';
import { useClearOfMessages } from './controlsInView';

/** A part of the page that is needed to answer a message, such as the balance, and so is never covered by one. */
export function ClearOfMessages(props: BoxProps) {
  const place = useRef<View>(null);
  useClearOfMessages(place);
  return <Box ref={place} {...props} />;
}
