/*
 * Draws the verified mark in two forms: a bare icon for use beside a name, and a pill with a label
 * that opens a bottom sheet when pressed. The pill and the sheet both reuse the icon, at 20 and at
 * 96.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Button, Text, TouchableOpacity } from 'packages/tessel-ui';
import Svg, { Path, type SvgProps } from 'react-native-svg';

/**
 * The drawing keeps its 24 by 24 coordinates and is scaled to the width and height asked for. The
 * other props are spread last, so a caller's viewBox or fill wins over the one set here.
 */
export const VerifiedBadgeIcon = ({ width = 24, height = 24, ...props }: SvgProps) => (
  <Svg width={width} height={height} viewBox="0 0 24 24" fill="none" {...props}>
    <Path
      d="m12 1.8 2.6 2.1 3.3-.4 1.2 3.1 3.1 1.2-.4 3.3 2.1 2.6-2.1 2.6.4 3.3-3.1 1.2-1.2 3.1-3.3-.4-2.6 2.1-2.6-2.1-3.3.4-1.2-3.1-3.1-1.2.4-3.3L.1 13.7l2.1-2.6-.4-3.3 3.1-1.2 1.2-3.1 3.3.4z"
      fill="#0A68F4"
      transform="matrix(.86 0 0 .86 1.68 .5)"
    />
    <Path d="m8 12.2 2.8 2.8L16 9.6" stroke="#fff" strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);

/** Marks a collection that the exchange has looked at, and says what that means. */
export function VerifiedPill() {
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="xxs"
      bg="subduedProduct"
      borderRadius="full"
      px="xs"
      py="xxxs"
      hitSlop={10}
      onPress={() =>
        void BottomSheetService.show({ renderContent: ({ close }) => <BottomSheetVerifiedCollection close={close} /> })
      }
    >
      <VerifiedBadgeIcon width={20} height={20} aria-hidden />
      <Text variant="label12" color="productPrimary">
        {t('web3.nft.verified.label')}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * Rendered through BottomSheetService and not within the pill's own markup, so the way to close it
 * has to come in as a prop. The button does nothing else.
 */
function BottomSheetVerifiedCollection({ close }: { close: () => void }) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      image={<VerifiedBadgeIcon width={96} height={96} aria-hidden />}
      title={t('web3.nft.verified.bottom_sheet.title')}
      text={t('web3.nft.verified.bottom_sheet.desc')}
    >
      <Button onPress={close}>{t('web3.nft.verified.bottom_sheet.cta')}</Button>
    </SheetMessage>
  );
}
