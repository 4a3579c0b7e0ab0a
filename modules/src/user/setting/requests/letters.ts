/*
 * Writes the subjects and bodies of the two requests to support, in English for 'en' and in
 * Indonesian for any other language. The bodies are templates with the customer's values put in,
 * and `convertToHtml` then filters the whole text. Because that comes last, markup inside a name
 * or a reason is filtered just like the template's own.
 */
import dayjs from 'dayjs';
import { convertToHtml } from './letterHtml';

/** Months are English in every letter: the staff sort by them. */
const today = () => dayjs().locale('en').format('DD MMM YYYY');

export const requestChangePhoneNumberSubject = (lang: string) =>
  lang === 'en' ? '[DOVRA] CHANGE PHONE NUMBER REQUEST' : '[DOVRA] PERMINTAAN PENGGANTIAN NOMOR TELEPON';

export const requestDeleteAccountSubject = (lang: string) =>
  lang === 'en' ? '[DOVRA] ACCOUNT DELETION REQUEST' : '[DOVRA] PERMINTAAN PENGHAPUSAN AKUN';

/**
 * The values go into the letter as they are given, so phone numbers must arrive in the form that
 * support is to read.
 */
type ChangeNumber = {
  changeReason: string;
  currentPhoneNumber: string;
  lang: string;
  newPhoneNumber: string;
  userEmail: string;
  userName: string;
};

export function requestChangePhoneNumberDescription(request: ChangeNumber): string {
  const { changeReason, currentPhoneNumber, lang, newPhoneNumber, userEmail, userName } = request;
  // Line breaks in the template count: each line becomes a paragraph and each blank one a break,
  // so wrapping a long sentence would split it.
  return convertToHtml(
    lang === 'en'
      ? `Dear Dovra support team, with this email I confirm that I am the owner of the data below:

Full Name : ${userName}
Email : ${userEmail}
Old Number : ${currentPhoneNumber}

On <b>${today()}</b> I ask you to change the phone number of my Dovra account to <b>${newPhoneNumber}</b>, because of <b>${changeReason}</b>.

Thank you.`
      : `Halo tim support Dovra, melalui email ini saya menyatakan bahwa saya adalah pemilik data berikut:

Nama Lengkap : ${userName}
Email : ${userEmail}
Nomor lama : ${currentPhoneNumber}

Pada <b>${today()}</b> saya mengajukan penggantian nomor telepon akun Dovra saya menjadi <b>${newPhoneNumber}</b>, karena <b>${changeReason}</b>.

Terima kasih.`,
  );
}

/**
 * `deleteReason` is the wording itself, already translated, and not the key of a reason.
 */
type DeleteAccount = {
  deleteReason: string;
  lang: string;
  /** Empty until the identity is verified. */
  userName: string;
};

export function requestDeleteAccountDescription({ deleteReason, lang, userName }: DeleteAccount): string {
  // An empty `userName` makes the `&&` yield an empty string, so the sentence closes as "the owner
  // of the Dovra account." with no gap. A reason of several lines is bold in its first line only,
  // since closing that paragraph closes the bold part too.
  return convertToHtml(
    lang === 'en'
      ? `Dear Dovra support team,
I am the owner of the Dovra account${userName && ` in the name of <b>${userName}</b>`}. On <b>${today()}</b> I ask you to delete my Dovra account.

My reason for deleting my Dovra account is as follows:
<b>${deleteReason}</b>.

Thank you for processing the deletion of my Dovra account.`
      : `Halo tim support Dovra,
saya pemilik akun Dovra${userName && ` atas nama <b>${userName}</b>`}. Pada <b>${today()}</b> saya mengajukan penghapusan akun Dovra saya.

Alasan saya menghapus akun Dovra adalah sebagai berikut:
<b>${deleteReason}</b>.

Demikian permintaan saya untuk menghapus akun Dovra.

Terima kasih.`,
  );
}
