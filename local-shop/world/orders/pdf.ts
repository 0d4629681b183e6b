/*
 * Builds a one-page PDF by hand: cleaned lines become a content stream, five numbered objects wrap
 * it, and a table of offsets lets a reader find each object.
 */
import {plainLetters} from '../places';

const MARGIN = 50;
const TOP = 790;
const LINE_HEIGHT = 16;
const LONGEST_LINE = 90;

/** A page of plain lines as a PDF file, in Base64. */
export function makePdf(lines: string[]): string {
  // Backslashes and parentheses are escaped after the cut, so that no escape pair is split; an
  // escaped line may be longer than 90 characters.
  const text = lines
    .map(line =>
      plainLetters(line)
        .replace(/[^ -~]/g, ' ')
        .slice(0, LONGEST_LINE)
        .replace(/[\\()]/g, '\\$&'),
    )
    .map(line => `(${line}) Tj T*`)
    .join('\n');
  const content = `BT /F1 10 Tf ${LINE_HEIGHT} TL ${MARGIN} ${TOP} Td\n${text}\nET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    // Characters count as bytes here, because the text has been reduced to ASCII and the file is
    // written as latin1.
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return offset;
  });
  const table = offsets.map(offset => `${String(offset).padStart(10, '0')} 00000 n \n`).join('');
  const start = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${table}`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${start}\n%%EOF\n`;
  return Buffer.from(file, 'latin1').toString('base64');
}
