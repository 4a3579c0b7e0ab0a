/*
 * Lists the yearly tax reports, hands out short-lived addresses for a PDF, and mails a report a
 * limited number of times. The years follow the exchange's clock, so the list moves on with it. A
 * download request stores only a line of text under a random key; the PDF is built from it when
 * the address is opened. Addresses and the record of mails live in memory and are gone after a
 * restart.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { Refusal, signedIn, v3 } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';

const MINUTE = 60_000;
const MAILS_A_DAY = 3;

/** The report of each year, the newest first: one that is still in the works, two that are there, and one without a trade. */
const reportsOf = (thisYear: number) => [
  { year: thisYear, status: 'IN_PROGRESS', available_reports: [] },
  { year: thisYear - 1, status: 'AVAILABLE', available_reports: ['SPOT', 'FUTURES'] },
  { year: thisYear - 2, status: 'AVAILABLE', available_reports: ['SPOT'] },
  { year: thisYear - 3, status: 'NO_DATA', available_reports: [] },
];

/** What customers need for the tax office. */
export function taxReport(server: FastifyInstance, exchange: Exchange) {
  const { clock } = exchange;
  // Worked out anew for each request, so a change of year shows without a restart. The year is
  // that of the server's own time zone.
  const reports = () => reportsOf(new Date(clock.now()).getFullYear());
  const addresses = new Map<string, { text: string; expires: number }>();
  const mails: { account: Account; time: number }[] = [];

  const find = (params: unknown) => {
    const { year } = params as { year: string };
    // The year in the path is text, hence the comparison as strings. Only last year and the one
    // before pass; the current year, the one without data and unknown years all end in the 404
    // below.
    const report = reports().find((one) => String(one.year) === year);
    if (report?.status === 'AVAILABLE') return report;
    throw new Refusal(404, 'err_no_report', {
      en: 'There is no report for this year.',
      id: 'Tidak ada laporan untuk tahun ini.',
    });
  };

  server.get('/v3/transaction/tax-report/list', async (request) => {
    signedIn(exchange, request);
    return v3({ tax_reports: reports() });
  });

  server.get('/v3/transaction/tax-report/year/:year/download', async (request) => {
    const { account } = signedIn(exchange, request);
    const { year } = find(request.params);
    const key = randomUUID();
    addresses.set(key, { text: `Tax report ${year} of ${account.email}`, expires: clock.now() + 5 * MINUTE });
    // The address carries /retail while the route below does not, so they meet only if the server
    // is registered under that prefix.
    return v3({ report_url: `http://${request.host}/retail/tax-reports/${key}.pdf` });
  });

  /** Whoever has the address may read it, for a few minutes. */
  server.get('/tax-reports/:key.pdf', async (request, reply) => {
    const report = addresses.get((request.params as { key: string }).key);
    // An unknown key and an expired one get the same 403. The address still works in the very
    // millisecond it expires.
    if (!report || report.expires < clock.now()) return reply.code(403).send();
    return reply.type('application/pdf').send(pdf(report.text));
  });

  server.post('/v3/transaction/tax-report/year/:year/email', async (request) => {
    const { account } = signedIn(exchange, request);
    const { year } = find(request.params);
    // A sliding window of 24 hours, not a calendar day. Mails for different years count together,
    // and a refused request isn't recorded, so it doesn't prolong the wait.
    const sent = mails.filter((mail) => mail.account === account && mail.time > clock.now() - 24 * 60 * MINUTE);
    if (sent.length >= MAILS_A_DAY) return v3({ status: 'SEND_LIMIT_REACHED' });
    mails.push({ account, time: clock.now() });
    exchange.send({ to: account.email, channel: 'email', text: `Your tax report of ${year}` });
    return v3({ status: 'OK' });
  });
}

/** A page with one line on it. */
function pdf(text: string): string {
  // Brackets and backslashes have a meaning inside a PDF string, so they are dropped; an unpaired
  // bracket would break the page.
  const page = `BT /F1 18 Tf 72 720 Td (${text.replace(/[()\\]/g, '')}) Tj ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${page.length} >>\nstream\n${page}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let file = '%PDF-1.4\n';
  // The xref table needs the byte offset of each object, so it is noted before the object is
  // appended. The first starts at 9, right after the header line. Counting characters equals
  // counting bytes only while the text is ASCII.
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const start = file.length;
  // One more than the objects, as the table opens with the free entry 0: five objects give 6.
  const size = objects.length + 1;
  return `${file}xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${start}\n%%EOF\n`;
}
