/** Apps that take a picture directly. */
export const ShareApp = {
  WHATSAPP: 'whatsapp',
  INSTAGRAM: 'instagram',
  TWITTER: 'twitter',
  TELEGRAM: 'telegram',
} as const;
export type ShareApp = (typeof ShareApp)[keyof typeof ShareApp];

export interface SharedPicture {
  message?: string;
  /** Without an ending. */
  fileName?: string;
  /** Gives the address of the picture; called when everything else is ready. */
  takePicture: () => Promise<string>;
  /** For a picture in a sheet: called once it is taken, where the system's menu would open behind the sheet. */
  closeSheet?: () => void;
}
