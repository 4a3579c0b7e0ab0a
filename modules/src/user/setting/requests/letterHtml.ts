const TAG = /(<[/!]?[a-z-][^>]*>)/i;
const allowed = ['p', 'b', 'br'];
const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };

/** Keeps paragraphs, bold parts and breaks; whatever else looks like markup goes, and its text stays. */
function sanitize(html: string): string {
  const open: string[] = [];
  let clean = '';
  html.split(TAG).forEach((part, index) => {
    if (index % 2 === 0) {
      clean += part.replace(/[&<>"]/g, (character) => escapes[character]!);
      return;
    }
    const [, end, name = ''] = /^<(\/?)([a-z]+)/i.exec(part.toLowerCase()) ?? [];
    if (!allowed.includes(name)) return;
    if (name === 'br') clean += '<br />';
    else if (!end) {
      open.push(name);
      clean += `<${name}>`;
    } else if (open.includes(name)) {
      // Tags that were opened inside this one are closed with it.
      for (const inner of open.splice(open.lastIndexOf(name)).reverse()) clean += `</${inner}>`;
    }
  });
  return (
    clean +
    open
      .reverse()
      .map((name) => `</${name}>`)
      .join('')
  );
}

/** A letter's lines as paragraphs, safe for whoever reads it in a browser. */
export const convertToHtml = (text: string): string =>
  sanitize(
    text
      .split('\n')
      .map((line) => (line.trim() ? `<p>${line.trim()}</p>` : '<br />'))
      .join(''),
  );

type Run = { text: string; isBold: boolean };

/** The letter as plain runs of text, to be shown in the app. */
export function readHtml(html: string): Run[] {
  const runs: Run[] = [];
  let bold = 0;
  for (const part of html.split(TAG)) {
    if (part === '<b>') bold += 1;
    else if (part === '</b>') bold -= 1;
    else if (part === '</p>' || part === '<br />') runs.push({ text: '\n', isBold: false });
    else if (part && part !== '<p>') runs.push({ text: plain(part), isBold: bold > 0 });
  }
  return runs;
}

const plain = (text: string) =>
  Object.entries(escapes).reduceRight((rest, [character, escaped]) => rest.replaceAll(escaped, character), text);
