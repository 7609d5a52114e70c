import { text } from '../catalogue/pictures/lettering';
import { box, line, picture, placed, rect } from '../catalogue/pictures/svg';

// The papers of the seeded scripts.

const PRACTICE = 'Dr A. Fourie, Kloof Street Family Practice';

/** A signed script, photographed on a table. */
export function scriptPhoto(lines: string[]) {
  const ink = '#1D2F5C';
  const write = (words: string, y: number, size: number, face: 'bold' | 'lightItalic') =>
    text(words, 40, y, { size, face, fill: ink, align: 'left', maxWidth: 400 });
  // Each medicine line sits 52 lower than the one before, so the first two are at 230 and 282. The
  // signature begins at 570, which limits how many lines fit.
  const page = [
    rect(box(0, 0, 480, 660), '#FDFBF5', 4),
    write(PRACTICE, 56, 22, 'bold'),
    line('M40 88h400', ink, 2),
    write('Rx', 150, 56, 'bold'),
    ...lines.map((words, index) => write(words, 230 + index * 52, 24, 'lightItalic')),
    line('M280 570q20-70 30-20t24-8 20 6 30-10 46 0M260 590h180', ink, 2),
  ];
  return Buffer.from(picture(600, 800, rect(box(0, 0, 600, 800), '#B08D62') + placed(76, 60, 1, page.join(''), 2)));
}

/** Written by hand, because a seed cannot wait for the PDF library's promises. The lines hold no brackets. */
export function scriptPdf(lines: string[]) {
  // The ' operator moves down by the 28 set with TL and then shows its string, so the first line
  // lands at 532, not 560.
  const shown = [PRACTICE, '', 'Rx', ...lines].map((words) => `(${words}) '`).join('\n');
  const stream = `BT /F1 14 Tf 28 TL 40 560 Td\n${shown}\nET`;
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 420 595]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>',
    `<</Length ${stream.length}>>\nstream\n${stream}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ];
  let body = '%PDF-1.4\n';
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  for (const [index, object] of objects.entries()) {
    // A table entry gives the byte where its object starts, so it is written before the object is
    // added. Lengths are counted in characters, which equals bytes only while the text is ASCII.
    table += `${String(body.length).padStart(10, '0')} 00000 n \n`;
    body += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  const trailer = `trailer\n<</Size ${objects.length + 1}/Root 1 0 R>>\nstartxref\n${body.length}\n%%EOF\n`;
  return Buffer.from(body + table + trailer);
}
