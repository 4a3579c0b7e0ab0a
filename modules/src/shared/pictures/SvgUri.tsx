import { useQuery } from '@tanstack/react-query';
import { text } from 'packages/network/form';
import { SvgPicture, type SvgPictureProps } from 'packages/platform/svgPicture';
import { useTheme } from 'packages/tessel-ui';
import { fetchDrawing } from './fetchDrawing';

const HOURS_MS = 3_600_000;

/** A drawing from the web, whose product blue follows the theme. */
export function useQueryUri(uri: string) {
  const { productPrimary } = useTheme().colors;
  return useQuery({
    queryKey: ['uri', uri, productPrimary],
    queryFn: async () => (await fetchDrawing(uri)).replace(/#0a50e2/gi, productPrimary),
    staleTime: 3 * HOURS_MS,
    meta: { persist: text },
  });
}

/** Nothing is drawn until it is there. */
export function SvgUri({ uri, ...props }: Omit<SvgPictureProps, 'xml'> & { uri: string }) {
  const { data } = useQueryUri(uri);
  return data ? <SvgPicture {...props} xml={data} /> : null;
}
