import type * as onPhones from './copyText';

/** For pages that may not use the clipboard itself. */
function copyFromField(text: string): boolean {
  const field = document.createElement('textarea');
  field.value = text;
  document.body.append(field);
  field.select();
  const isDone = document.execCommand?.('copy') ?? false;
  field.remove();
  return isDone;
}

/** The kit takes a refused copy for one that was made. */
export const copyText: typeof onPhones.copyText = async (text) => {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return copyFromField(text);
  }
};

/** Only where the customer has allowed it before: a question at each copy would teach them to say yes. */
export const readCopied: typeof onPhones.readCopied = async () => {
  try {
    const { state } = await navigator.permissions.query({ name: 'clipboard-read' as PermissionName });
    return state === 'granted' ? await navigator.clipboard.readText() : undefined;
  } catch {
    return undefined;
  }
};

/** Browsers don't tell of it. Whoever has copied something elsewhere comes back to this window. */
export const whenCopied: typeof onPhones.whenCopied = (listener) => {
  window.addEventListener('focus', listener);
  return () => window.removeEventListener('focus', listener);
};
