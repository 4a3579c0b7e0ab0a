/*
 * Opens a bottom sheet with three actions for the page in view: load it again, share it, or add it
 * to the favourites and take it away again. Each action that goes ahead is wrapped in after, which
 * starts it and closes the sheet. The favourite's state comes from the same hook as the favourites
 * page, and is held still once it has been pressed.
 */
import { useTranslation } from 'packages/i18n';
import { EllipsisVertical, Rating, RatingFilled, Refresh, Share } from 'packages/icons';
import type { IconProps } from 'packages/icons/Icon';
import { shareText } from 'packages/platform/share/text';
import { BottomSheetService, Box, IconButton, Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import { useClipboard } from 'packages/utils/useClipboard';
import { type ComponentType, useState } from 'react';
import { useFavouriteSites } from '../favourites/useFavouriteSites';

type Props = { address: string; onRefresh: () => void };

/** Opens what can be done with the page in view. */
export function BrowserActionButton({ address, onRefresh }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const open = () =>
    BottomSheetService.show({
      renderContent: ({ close }) => <Actions address={address} onRefresh={onRefresh} close={close} />,
    });
  return (
    <IconButton
      onPress={() => void open()}
      accessibilityLabel={t('web3.browser.actions.label')}
      testID="btn-three-dots"
    >
      <EllipsisVertical color={colors.inkPrimary} />
    </IconButton>
  );
}

function Actions({ address, onRefresh, close }: Props & { close: () => void }) {
  const { t } = useTranslation();
  const { save } = useClipboard();
  const { isFavourite, canAdd, tellWhyNot, toggle } = useFavouriteSites();
  // What it has offered stays there while the sheet leaves.
  const [chosen, choose] = useState<boolean>();
  // The choice may be false, and ?? keeps that; only before a press does the live list decide.
  const wasFavourite = chosen ?? isFavourite(address);
  // Taking a favourite away needs no room, so the limit bars only an addition. When barred, the
  // press tells why and the sheet stays open.
  const isOpen = wasFavourite || canAdd();
  // When sharing does not come about, the address is saved through the clipboard hook instead.
  const share = async () => {
    if (!(await shareText(address))) await save(address);
  };
  // Closes without waiting for the action, so a slow one goes on after the sheet has left.
  const after = (action: () => unknown) => () => {
    void action();
    close();
  };
  return (
    <Box pb="s">
      <Action
        Icon={Refresh}
        label={t('web3.browser.refresh.bottom_sheet.label')}
        onPress={after(onRefresh)}
        testID="btn-refresh"
      />
      <Action
        Icon={Share}
        label={t('web3.browser.share.bottom_sheet.label')}
        onPress={after(share)}
        testID="btn-share"
      />
      <Action
        Icon={wasFavourite ? RatingFilled : Rating}
        color={wasFavourite ? 'warningPrimary' : 'inkPrimary'}
        label={t(`web3.browser.${wasFavourite ? 'added' : 'add'}_to_fav.bottom_sheet.label`)}
        onPress={
          isOpen
            ? after(() => {
                // Must come before toggle, which changes the list: otherwise the star and its
                // label would flip while the sheet closes.
                choose(wasFavourite);
                toggle(address);
              })
            : () => void tellWhyNot()
        }
        opacity={isOpen ? 1 : 0.4}
        testID="btn-favorite"
      />
    </Box>
  );
}

type ActionProps = {
  Icon: ComponentType<IconProps>;
  color?: ColorToken;
  label: string;
  onPress: () => void;
  opacity?: number;
  testID: string;
};

/**
 * The remaining props, among them opacity, onPress and testID, go to the touchable as they are. A
 * dimmed action can still be pressed.
 */
function Action({ Icon, color = 'inkPrimary', label, ...props }: ActionProps) {
  const { colors } = useTheme();
  return (
    <TouchableHighlight
      flexDirection="row"
      alignItems="center"
      gap="s"
      minHeight={56}
      px="m"
      borderRadius="none"
      borderBottomWidth={0.5}
      borderColor="outline"
      {...props}
    >
      <Icon color={colors[color]} />
      <Text variant="label14">{label}</Text>
    </TouchableHighlight>
  );
}
