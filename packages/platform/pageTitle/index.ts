import { readStart } from './readStart';

/** What a web page calls itself; empty where it can't be read. All of it is a stranger's. */
export async function readPageTitle(address: string): Promise<string> {
  const [{ fetch }, { Parser }] = await Promise.all([import('expo/fetch'), import('htmlparser2')]);
  const page = await readStart(fetch as unknown as Parameters<typeof readStart>[0], address);
  let title: string | undefined;
  let isInside = false;
  const parser = new Parser({
    onopentagname(name) {
      if (name !== 'title' || title !== undefined) return;
      title = '';
      isInside = true;
    },
    ontext(text) {
      if (isInside) title += text;
    },
    onclosetag() {
      isInside = false;
    },
  });
  parser.end(page);
  return title?.trim() ?? '';
}
