import { type CSSProperties, useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type * as onPhones from './Image';
import { splitStyleProps } from './styleProps';
import { useTheme } from './theme/ThemeContext';

/** Lists hold hundreds of pictures: each is drawn by the browser itself, in as few parts as there can be. */
export const Image: typeof onPhones.Image = ({
  source,
  style,
  resizeMode = 'cover',
  contentFit = resizeMode === 'stretch' ? 'fill' : resizeMode,
  tintColor,
  accessibilityLabel = '',
  onLoadStart: _,
  onLoadEnd,
  onDisplay,
  onError,
  ...props
}) => {
  const { theme } = useTheme();
  const { style: own, rest } = splitStyleProps(props, theme);
  const tint = useId();
  const [failed, setFailed] = useState<string>();
  const address = typeof source === 'string' ? source : (source as { uri?: string } | undefined)?.uri;
  return (
    <View {...rest} style={[styles.frame, own, style]}>
      {tintColor && (
        <svg width={0} height={0} aria-hidden>
          <filter id={tint}>
            <feFlood floodColor={tintColor} />
            <feComposite in2="SourceAlpha" operator="in" />
          </filter>
        </svg>
      )}
      {address && address !== failed && (
        <img
          // What stood there before is gone at once: a row may show another coin by now.
          key={address}
          src={address}
          alt={accessibilityLabel}
          loading="lazy"
          style={{ ...filling, objectFit: contentFit, filter: tintColor && `url(#${tint})` }}
          onLoad={() => {
            onLoadEnd?.();
            // It is painted with the next frame.
            if (onDisplay) requestAnimationFrame(onDisplay);
          }}
          onError={() => {
            setFailed(address);
            onError?.({ error: `No picture at ${address}` });
            onLoadEnd?.();
          }}
        />
      )}
    </View>
  );
};

const filling: CSSProperties = { position: 'absolute', left: 0, top: 0, width: '100%', height: '100%' };

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
