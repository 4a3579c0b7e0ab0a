import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { EmbeddedPageProps } from './types';

/** A frame tells nobody how tall a foreign page is: it keeps one height and scrolls inside. */
export function EmbeddedPage({ source, style }: EmbeddedPageProps) {
  const { width = '100%', height = 480 } = StyleSheet.flatten(style) ?? {};
  const [isLoaded, setIsLoaded] = useState(false);
  // Our own site may be named by its path alone, where it lies beside the app.
  const address = 'uri' in source && /^(https?:\/)?\//i.test(source.uri) ? source.uri : undefined;
  return (
    <iframe
      title={address ?? ''}
      src={address}
      srcDoc={'html' in source ? source.html : undefined}
      sandbox="allow-scripts allow-popups"
      onLoad={() => setIsLoaded(true)}
      style={{
        border: 0,
        // Pages reckon with white paper, whatever the app's theme. Without a page it would glare in the dark.
        background: 'white',
        colorScheme: 'light',
        visibility: isLoaded ? 'visible' : 'hidden',
        width: width as string,
        height: height as string,
      }}
    />
  );
}
