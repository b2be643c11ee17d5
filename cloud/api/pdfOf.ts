const styles = {
  title: { font: 'Bold', size: 26, colour: '0.04 0.39 0.55', above: 0 },
  heading: { font: 'Bold', size: 15, colour: '0.04 0.39 0.55', above: 22 },
  lead: { font: 'Bold', size: 11, colour: '0.2 0.2 0.2', above: 8 },
  text: { font: 'Plain', size: 11, colour: '0.2 0.2 0.2', above: 2 },
};

export type Paragraph = readonly [style: keyof typeof styles, text: string];

/** A4, in points. */
const [WIDTH, HEIGHT, MARGIN] = [595, 842, 64];

/** Breaks at spaces. A letter is taken to be half as wide as it's high. */
function linesOf(text: string, size: number) {
  const letters = Math.floor((WIDTH - 2 * MARGIN) / (size / 2));
  return text.match(new RegExp(`\\S.{0,${letters - 1}}(?=\\s|$)`, 'g')) ?? [];
}

const literal = (text: string) => `(${text.replace(/[^ -ÿ]/g, '?').replace(/[\\()]/g, '\\$&')})`;

/** For each page, the operators that draw it. */
function pagesOf(paragraphs: readonly Paragraph[]) {
  const pages = [''];
  let y = HEIGHT - MARGIN;
  for (const [style, text] of paragraphs) {
    const { font, size, colour, above } = styles[style];
    // What is bold doesn't stand alone at the foot of a page.
    const foot = font === 'Bold' ? MARGIN + 60 : MARGIN;
    y -= above;
    for (const line of linesOf(text, size)) {
      y -= Math.round(size * 1.4);
      if (y < foot) {
        pages.push('');
        y = HEIGHT - MARGIN - size;
      }
      pages[pages.length - 1] += `BT /${font} ${size} Tf ${colour} rg ${MARGIN} ${y} Td ${literal(line)} Tj ET\n`;
    }
  }
  return pages;
}

/** A document of plain paragraphs in Latin letters, set in fonts that every viewer has. */
export function pdfOf(paragraphs: readonly Paragraph[]): Buffer {
  const pages = pagesOf(paragraphs);
  const font = (name: string) => `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  const resources = `<< /Font << /Plain ${font('Helvetica')} /Bold ${font('Helvetica-Bold')} >> >>`;
  // Objects count from 1: the catalogue, the list of pages, then each page with its content.
  const numberOfPage = (index: number) => 3 + 2 * index;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_, index) => `${numberOfPage(index)} 0 R`).join(' ')}] >>`,
    ...pages.flatMap((content, index) => [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${WIDTH} ${HEIGHT}] /Resources ${resources} /Contents ${numberOfPage(index) + 1} 0 R >>`,
      `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    ]),
  ];

  let file = '%PDF-1.4\n';
  let places = '0000000000 65535 f \n';
  for (const [index, object] of objects.entries()) {
    places += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  const size = objects.length + 1;
  const end = `xref\n0 ${size}\n${places}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file + end, 'latin1');
}
