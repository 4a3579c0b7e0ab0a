import i18n from 'packages/i18n';

/** What is wrong with the name of a contact; nothing as long as it wasn't touched. The book deletes by name. */
export function nameError(name: string | undefined, taken: readonly string[] = []): string | undefined {
  if (name === undefined) return undefined;
  if (!name.trim()) return i18n.t('form.error.required');
  return taken.includes(name) ? i18n.t('settings.addressbook.new_address.name_taken', { name }) : undefined;
}
