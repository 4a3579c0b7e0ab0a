/*
 * Pins down which markup survives on the way to support, and that the app shows the same letter as
 * plain text.
 */
import { convertToHtml, readHtml } from './letterHtml';

test.each([
  ['  Dear team,  \n   \nThank you.', '<p>Dear team,</p><br /><p>Thank you.</p>'],
  ['<b>Sari</b> & Budi "S" < 3', '<p><b>Sari</b> &amp; Budi &quot;S&quot; &lt; 3</p>'],
  ['a <img src=x onerror="alert(1)"> photo', '<p>a  photo</p>'],
  ['<a href="javascript:alert(1)">here</a><BR/>', '<p>here<br /></p>'],
  ['<b onclick="x">bold</B>', '<p><b>bold</b></p>'],
  ['<scr<script>ipt>alert(1)</script>', '<p>ipt&gt;alert(1)</p>'],
  ['because of <b>one\ntwo</b>.', '<p>because of <b>one</b></p><p>two.</p>'],
  ['</p></div><b>open', '<p></p><b>open</b>'],
])('%j reaches support as %j', (text, html) => {
  expect(convertToHtml(text)).toBe(html);
});

test('the customer reads what support reads', () => {
  // The typed "&lt;" is text, not markup: it is escaped to "&amp;lt;" and must come back as
  // "&lt;". Undoing "&amp;" before the others would turn it into "<".
  const runs = readHtml(convertToHtml('Dear <i>team</i>,\n\n<b>R&D &lt;3</b>.'));
  expect(runs.map(({ text }) => text).join('')).toBe('Dear team,\n\nR&D &lt;3.\n');
  expect(runs.filter(({ isBold }) => isBold)).toEqual([{ text: 'R&D &lt;3', isBold: true }]);
});
