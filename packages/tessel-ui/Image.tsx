import { Image as ExpoImage, type ImageProps as ExpoImageProps } from 'expo-image';
import { type BoxStyleProps, splitStyleProps } from './styleProps';
import { useTheme } from './theme/ThemeContext';

type ImageProps = BoxStyleProps &
  Pick<
    ExpoImageProps,
    'source' | 'style' | 'testID' | 'accessibilityLabel' | 'onLoadStart' | 'onLoadEnd' | 'onDisplay' | 'onError'
  > & {
    contentFit?: 'contain' | 'cover' | 'fill';
    resizeMode?: 'contain' | 'cover' | 'stretch';
    /** A raw colour that recolours the picture. */
    tintColor?: string;
  };

/** A picture of the app or from an address; pictures from an address are kept on the device. */
export function Image({ style, resizeMode, contentFit, accessibilityLabel = '', ...props }: ImageProps) {
  const { theme } = useTheme();
  const { style: own, rest } = splitStyleProps(props, theme);
  const fit = contentFit ?? (resizeMode === 'stretch' ? 'fill' : resizeMode);
  // Without a description it is decoration, which readers pass over.
  return <ExpoImage {...rest} accessibilityLabel={accessibilityLabel} contentFit={fit} style={[own, style]} />;
}
