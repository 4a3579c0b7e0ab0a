/*
 * Draws a 24 by 24 mark for a cloud: a single shape in the theme's colour for iCloud, and three
 * pieces in fixed colours for any other service. Screen readers skip it, so the cloud's name has
 * to stand beside it as text.
 */
import { CloudService } from 'modules/web3-wallet/core/public';
import { useTheme } from 'packages/tessel-ui';
import Svg, { Path } from 'react-native-svg';

/** Tells the clouds apart, beside their names. */
export function CloudLogo({ service }: { service: CloudService }) {
  const { colors } = useTheme();
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" aria-hidden>
      {service === CloudService.iCloud ? (
        <Path d="M7 18.5a4.5 4.5 0 0 1-.4-9A6 6 0 0 1 18 9.8a4.4 4.4 0 0 1-.4 8.7z" fill={colors.productPrimary} />
      ) : (
        <>
          <Path d="m8.5 4 7 0 6 10.5-3.5 0z" fill="#F4B740" />
          <Path d="M8.500 4 12 10 5.500 21 2.500 14.500z" fill="#1F9D61" />
          <Path d="M9 14.500 21.500 14.500 18 21 5.500 21z" fill="#3367D6" />
        </>
      )}
    </Svg>
  );
}
