import { isIndonesianRupiah } from 'modules/pro/core/public';

type Listed = { asset: string; status: string };

/** What the exchange offers of its assets by a part of their codes, rupiah first: who searches for them means nothing else. */
export function findAssets<Asset extends Listed>(assets: Asset[], keyword: string): Asset[] {
  const offered = assets.filter(({ status }) => status !== 'INACTIVE');
  const rupiah = offered.filter(({ asset }) => isIndonesianRupiah(asset));
  const searched = keyword.trim().toLowerCase();
  if (isIndonesianRupiah(searched) && rupiah.length > 0) return rupiah;
  const others = offered.filter(({ asset }) => !isIndonesianRupiah(asset));
  return [...rupiah, ...others].filter(({ asset }) => asset.toLowerCase().includes(searched));
}
