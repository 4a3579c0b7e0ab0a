/*
 * Draws the customer's favourites as a grid that can be put in order, and decides what a press on
 * one of them does. The parent owns both the list and the editing mode; the grid itself is handed
 * only ids, and renderCell finds the site again for each. A long press or the grid's menu key goes
 * through begin, which asks the parent to start editing, and from then on a press removes instead
 * of opening. The only state kept here is whether the tip is still due.
 */
import { LoadingCircle } from 'packages/components/loaders';
import { useTranslation } from 'packages/i18n';
import { RemoveFilled } from 'packages/icons';
import { defaultKVStore } from 'packages/storage';
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';
import { ReorderableGrid } from 'packages/tessel-ui/reorder/ReorderableGrid';
import { type ComponentProps, useCallback, useEffect, useMemo, useState } from 'react';
import { BrowserFavicon } from '../sites/BrowserFavicon';
import { useSiteInfo } from '../sites/siteInfo';
import { EditTip } from './EditTip';
import { COLUMNS } from './GridShapes';
import type { FavouriteSite } from './useFavouriteSites';

/**
 * The flag is stored under this exact text, so with another text the tip would come back for those
 * who have seen it.
 */
const HAS_SHOWN_TIP = 'WEB3_BROWSER_HAS_SHOW_FAVORITE_TOOLTIP';

type Props = {
  sites: FavouriteSite[];
  isEditing: boolean;
  /** The address that the exchange is asked about. */
  checking: string | undefined;
  onOpen: (site: FavouriteSite) => void;
  onEdit: () => void;
  onRemove: (site: FavouriteSite) => void;
  onReorder: (ids: string[]) => void;
  scrollableRef: ComponentProps<typeof ReorderableGrid>['scrollableRef'];
};

/** Favourites in rows of four. While they are edited, a press removes one. */
export function FavouriteGrid({
  sites,
  isEditing,
  checking,
  onOpen,
  onEdit,
  onRemove,
  onReorder,
  scrollableRef,
}: Props) {
  // Read once, before the effect below writes the flag: the tip stays for this mount and is no
  // longer due at the next. With 6 sites it points at column (6 - 1) % 4 = 1, that of the last
  // favourite.
  const [isTipDue, setIsTipDue] = useState(() => defaultKVStore.getBoolean(HAS_SHOWN_TIP) !== true);
  useEffect(() => defaultKVStore.set(HAS_SHOWN_TIP, true), []);
  const ids = useMemo(() => sites.map(({ id }) => id), [sites]);

  const begin = useCallback(() => {
    // The parent answers onEdit with a fresh set of edits, so a second call during editing would
    // throw away what is not yet saved.
    if (isEditing) return;
    setIsTipDue(false);
    onEdit();
  }, [isEditing, onEdit]);
  const renderCell = useCallback<ComponentProps<typeof ReorderableGrid>['renderCell']>(
    (id, asControl) => {
      const site = sites.find((each) => each.id === id);
      // An id without a site in the present list draws nothing.
      if (!site) return null;
      return (
        <FavouriteItem
          site={site}
          isEditing={isEditing}
          isBusy={checking === site.link}
          control={asControl(() => (isEditing ? onRemove(site) : onOpen(site)))}
          onLongPress={begin}
        />
      );
    },
    [sites, isEditing, checking, onOpen, onRemove, begin],
  );
  return (
    <>
      <ReorderableGrid
        ids={ids}
        columns={COLUMNS}
        renderCell={renderCell}
        isMovable={isEditing}
        onMenuKey={begin}
        onReorder={onReorder}
        scrollableRef={scrollableRef}
      />
      {isTipDue && !isEditing && <EditTip column={(sites.length - 1) % COLUMNS} />}
    </>
  );
}

type ItemProps = {
  site: FavouriteSite;
  isEditing: boolean;
  isBusy: boolean;
  control: object;
  onLongPress: () => void;
};

/**
 * The control from the grid is spread before onLongPress, so the long press given here wins over
 * one that the control may bring.
 */
function FavouriteItem({ site, isEditing, isBusy, control, onLongPress }: ItemProps) {
  const { t } = useTranslation();
  const { title, link, image_url } = useSiteInfo(site);
  // A title of nothing but blanks trims to an empty text, and the link stands in for it.
  const name = title?.trim() || link;
  return (
    <TouchableOpacity
      alignItems="center"
      px="xxxs"
      py="xs"
      minHeight={104}
      {...control}
      onLongPress={onLongPress}
      accessibilityLabel={isEditing ? t('web3.browser.remove_favorite.label', { name }) : name}
      accessibilityState={{ busy: isBusy }}
    >
      {/* A browser would drag the picture in place of the whole. */}
      <Box width={48} height={48} alignItems="center" justifyContent="center" pointerEvents="none">
        {isBusy ? <LoadingCircle size="small" /> : <BrowserFavicon url={image_url} />}
        {isEditing && (
          <Box position="absolute" top={-10} right={-12}>
            <RemoveFilled width={24} height={24} />
          </Box>
        )}
      </Box>
      <Text variant="label12" textAlign="center" numberOfLines={2} mt="xxs">
        {name}
      </Text>
    </TouchableOpacity>
  );
}
