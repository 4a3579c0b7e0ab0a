import type { FastifyInstance, FastifyRequest } from 'fastify';

/** Lets a service take forms with pictures. */
export const takeForms = (server: FastifyInstance) =>
  server.addContentTypeParser(
    'multipart/form-data',
    { parseAs: 'buffer' },
    async (request: FastifyRequest, body: Buffer) =>
      new Response(new Uint8Array(body), { headers: { 'content-type': request.headers['content-type']! } }).formData(),
  );

/** The bytes of a photo, or nothing where another file was sent. */
export async function photoIn(file: FormDataEntryValue | null): Promise<Buffer | undefined> {
  if (!file || typeof file === 'string') return undefined;
  const picture = Buffer.from(await file.arrayBuffer());
  return file.type === 'image/jpeg' && picture.length > 1 && picture.readUInt16BE(0) === 0xffd8 ? picture : undefined;
}
