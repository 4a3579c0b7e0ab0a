import { useNavigation } from '@react-navigation/native';
import { ProAssetLogo } from 'modules/pro/core/logos/public';
import { LandscapeView } from 'modules/shared/screen/LandscapeView';
import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { useTranslation } from 'packages/i18n';
import { Close } from 'packages/icons/Close';
import { Box, IconButton, Text, useTheme } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import type { ReactNode } from 'react';
import { type LabelledFigure, SmallFigure } from '../page/FigureRow';
import { ChartPage } from './ChartPage';

type Props = {
  symbol: string;
  interval: string;
  /** By which it is chosen: `TimeFrames`. */
  children: ReactNode;
  asset: string;
  name: string;
  /** The rest of the name, less important. */
  detail: string;
  /** Undefined until the first price has come. */
  figures: { price: string; change: string; color: ColorToken; others: LabelledFigure[] } | undefined;
  /** Where it leads when it stands alone, as after a reload. */
  openMarket: () => void;
};

/** The chart of a market as large as the phone, for who turns it. */
export function FullscreenChart({ symbol, interval, children, openMarket, ...market }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const navigation = useNavigation();
  const close = () => (navigation.canGoBack() ? navigation.goBack() : openMarket());
  return (
    <LandscapeView>
      <Box flexDirection="row" alignItems="center" gap="m" minHeight={40}>
        <Head {...market} />
        <IconButton onPress={close} accessibilityLabel={t('snackbar.button.close')}>
          <Close color={colors.inkPrimary} />
        </IconButton>
      </Box>
      <Box flexDirection="row" alignItems="center" height={30}>
        {children}
      </Box>
      <Box flex={1}>
        <ChartPage symbol={symbol} interval={interval} />
      </Box>
    </LandscapeView>
  );
}

function Head({ asset, name, detail, figures }: Pick<Props, 'asset' | 'name' | 'detail' | 'figures'>) {
  if (!figures) {
    return (
      <Box flex={1}>
        <Placeholder>
          <PlaceholderLine height={24} noMargin />
        </Placeholder>
      </Box>
    );
  }
  const { price, change, color, others } = figures;
  return (
    // A price that is cut reads as another price: what has no room stands in a second line.
    <Box flex={1} flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" columnGap="m">
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" columnGap="m">
        <Box flexDirection="row" alignItems="center" gap="xxs">
          <ProAssetLogo symbol={asset} width={24} height={24} />
          <Text fontFamily="Inter-SemiBold">
            {name}
            <Text color="inkTertiary">{detail}</Text>
          </Text>
        </Box>
        <Text variant="label16" fontFamily="Inter-SemiBold">
          {price}
        </Text>
        <Text variant="label12" color={color}>
          {change}
        </Text>
      </Box>
      <Box flexDirection="row" flexWrap="wrap" columnGap="m" py="xxs">
        {others.map((figure) => (
          <SmallFigure key={figure.label} {...figure} />
        ))}
      </Box>
    </Box>
  );
}
