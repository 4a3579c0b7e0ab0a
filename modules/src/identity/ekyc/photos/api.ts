import { type FetchConfig, request } from 'packages/network';
import { anything, type Form, mapOf, maybe, type Reader, text } from 'packages/network/form';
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

const cardText = mapOf(text) as Reader<CardText>;

const upload = <const Answer extends Form>(
  url: string,
  photo: Pick<Picture, 'uri'>,
  answer: Answer,
  options: Pick<FetchConfig, 'method' | 'params' | 'showSnackbarOnError'> = {},
) => {
  const data = new FormData();
  appendPicture(data, 'file', photo.uri, 'image.jpg');
  return request({ method: 'POST', url, data, headers: { 'Content-Type': 'multipart/form-data' }, answer, ...options });
};

export const uploadCard = (photo: Picture) =>
  upload('/v3/user/kyc/id-image?needOCR=true', photo, { data: { ocr_result: maybe(cardText) } });

export const uploadRenewedCard = (photo: Picture) =>
  upload('/v3/user/kyc-renewal/id-image', photo, {}, { showSnackbarOnError: false });

const uploaded = { payload: maybe({ url: maybe(text) }) };

type PhotoUpload = {
  photo: Pick<Picture, 'uri'>;
  /** "image_id" for a paper, "image_selfie" for the customer who holds it. */
  type: string;
};

export const uploadPhoto = ({ photo, type }: PhotoUpload) =>
  upload('/v1/kyc/upload-photo', photo, uploaded, { params: { type } });

/** The same for a customer who verifies again: the new photo takes the place of the old one. */
export const reuploadPhoto = ({ photo, type }: PhotoUpload) =>
  upload('/v2/kyc/upload-photo/update', photo, uploaded, { method: 'PATCH', params: { type } });

/** What the exchange makes of a selfie; it goes back there as it came. */
export type Liveness = { hash?: string; [detail: string]: unknown };
const liveness = mapOf(anything) as Reader<Liveness>;

export const uploadSelfie = (photo: Picture) =>
  upload(
    '/v3/user/kyc/selfie-image?needLiveness=true',
    photo,
    { data: { liveness_result: maybe(liveness) } },
    {
      showSnackbarOnError: false,
    },
  );
