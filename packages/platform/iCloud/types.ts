/**
 * The app's own folder in the customer's iCloud, which the Files app doesn't show. A file counts as written once iCloud
 * has it, not when it lies on the phone.
 */
export interface ICloud {
  isAvailable(): Promise<boolean>;
  /** The names of all files, also of those that are still to be downloaded. Rejects when iCloud can't tell. */
  list(): Promise<string[]>;
  /** Downloads the file if need be. */
  read(name: string): Promise<string>;
  write(name: string, text: string): Promise<void>;
  remove(name: string): Promise<void>;
}
