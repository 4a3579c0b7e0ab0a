import type { FetchConfig } from 'packages/network';
import { appendPicture, type Picture } from 'packages/platform/images';

/** What the exchange has read on an identity card. */
export type CardText = Partial<
  Record<
    | 'nik'
    | 'full_name'
    | 'dob'
    | 'pob'
    | 'gender'
    | 'marital_status'
    | 'religion'
    | 'occupation'
    | 'npwp'
    | 'address'
    | 'rt_rw'
    | 'village'
    | 'district'
    | 'city'
    | 'province'
    | 'zip'
    | 'country',
    string
  >
>;

const upload = <Body>(
  url: string,
  photo: Pick<Picture, 'uri'>,
  options: Pick<FetchConfig, 'method' | 'params' | 'showSnackbarOnError'> = {},
): FetchConfig<Body> => {
  const data = new FormData();
  appendPicture(data, 'file', photo.uri, 'image.jpg');
  return { method: 'POST', url, data, headers: { 'Content-Type': 'multipart/form-data' }, ...options };
};

export const uploadCard = (photo: Picture) =>
  upload<{ data?: { ocr_result?: CardText | null } }>('/v3/user/kyc/id-image?needOCR=true', photo);

export const uploadRenewedCard = (photo: Picture) =>
  upload('/v3/user/kyc-renewal/id-image', photo, { showSnackbarOnError: false });

type PhotoUpload = {
  photo: Pick<Picture, 'uri'>;
  /** "image_id" for a paper, "image_selfie" for the customer who holds it. */
  type: string;
};

export const uploadPhoto = ({ photo, type }: PhotoUpload) =>
  upload<{ payload?: { url?: string } }>('/v1/kyc/upload-photo', photo, { params: { type } });

/** The same for a customer who verifies again: the new photo takes the place of the old one. */
export const reuploadPhoto = ({ photo, type }: PhotoUpload) =>
  upload<{ payload?: { url?: string } }>('/v2/kyc/upload-photo/update', photo, { method: 'PATCH', params: { type } });

export type Liveness = { hash?: string; [detail: string]: unknown };

export const uploadSelfie = (photo: Picture) =>
  upload<{ data?: { liveness_result?: Liveness | null } }>('/v3/user/kyc/selfie-image?needLiveness=true', photo, {
    showSnackbarOnError: false,
  });
