import { fetchDrawing } from 'modules/shared/pictures/fetchDrawing';
import { cacheStore } from 'packages/platform/keyValueStore/cacheStore';
import { SvgPicture, type SvgPictureProps } from 'packages/platform/svgPicture';
import { defaultKVStore } from 'packages/storage';
import { Box } from 'packages/tessel-ui';
import { whenIdle } from 'packages/utils/whenIdle';
import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { Cache } from './Cache';

const cache = new Cache('dovra', cacheStore(defaultKVStore), { maxEntries: 5000, stdTTL: 3600 });

type Props = Omit<SvgPictureProps, 'xml'> & {
  url?: string;
  /** What the drawing is kept under; the last part of its address unless given. */
  fileName?: string;
  /** Stands behind the drawing, and comes with it. */
  behind?: ReactNode;
};

/** A drawing from the web, fetched once an hour. Nothing is drawn until it is there. */
export function CachedSVG({ url, fileName = url?.slice(url.lastIndexOf('/') + 1), behind, ...props }: Props) {
  const xml = useDrawing(url, fileName);
  if (!xml) return null;
  return (
    <>
      {behind}
      {/* In a view of its own, or browsers would paint over it what is behind. */}
      <Box>
        <SvgPicture {...props} xml={xml} />
      </Box>
    </>
  );
}

function useDrawing(url: string | undefined, fileName: string | undefined): string | undefined {
  const key = url && fileName && `SVG_${fileName}`;
  const kept = useMemo(() => (key ? cache.get(key) : undefined), [key]);
  // With its key: a row that is used again for another coin must not show the last one's logo.
  const [fetched, setFetched] = useState<{ key: string; xml: string }>();

  useEffect(() => {
    if (!url || !key || kept) return;
    const fetch = async () => {
      const xml = await fetchDrawing(url);
      cache.set(key, xml);
      setFetched({ key, xml });
    };
    // Rows that fly by need no logo.
    return whenIdle(() => void fetch().catch(() => {}));
  }, [url, key, kept]);

  return kept ?? (fetched?.key === key ? fetched?.xml : undefined);
}
