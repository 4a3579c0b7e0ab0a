/**
 * What a JSON web token says. Nobody has checked by then whether it is genuine or still holds: that is for the server
 * that gets it. Throws when there is nothing to read.
 */
export function decodeJWT<Payload = Record<string, unknown>>(token?: string): Payload {
  const payload = token?.split('.')[1] ?? '';
  const bytes = Uint8Array.from(atob(payload.replaceAll('-', '+').replaceAll('_', '/')), (character) =>
    character.charCodeAt(0),
  );
  return JSON.parse(new TextDecoder().decode(bytes));
}
