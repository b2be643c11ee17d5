import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { buffer } from 'node:stream/consumers';
import Document from 'pdfkit';

const fonts = dirname(createRequire(import.meta.url).resolve('@expo-google-fonts/lato/package.json'));
const plain = join(fonts, '400Regular/Lato_400Regular.ttf');
const bold = join(fonts, '700Bold/Lato_700Bold.ttf');

const styles = {
  title: { font: bold, size: 26, color: '#0A648B', above: 0 },
  heading: { font: bold, size: 15, color: '#0A648B', above: 22 },
  lead: { font: bold, size: 11, color: '#333333', above: 8 },
  text: { font: plain, size: 11, color: '#333333', above: 2 },
};

export type Paragraph = readonly [style: keyof typeof styles, text: string];

const MARGIN = 64;
/** What is bold doesn't stand alone at the foot of a page. */
const KEPT_TOGETHER = 60;

/** The font has only these extended letters. The others are printed without their marks. */
const missing = /(?![ĄąĆćĘęŁłŃńŒœŚśŠšŸŹźŻżŽž])[Ā-ɏ]/g;
const printable = (text: string) => text.replace(missing, (letter) => letter.normalize('NFD').charAt(0));

/** A document of plain paragraphs on A4, which viewers name by its title. */
export function pdfOf(paragraphs: readonly Paragraph[]): Promise<Buffer> {
  const Title = paragraphs.find(([style]) => style === 'title')?.[1] ?? '';
  const document = new Document({ size: 'A4', margin: MARGIN, info: { Title } });
  for (const [style, text] of paragraphs) {
    const { font, size, color, above } = styles[style];
    document.y += above;
    if (font === bold && document.y > document.page.height - MARGIN - KEPT_TOGETHER) document.addPage();
    document.font(font).fontSize(size).fillColor(color).text(printable(text));
  }
  document.end();
  return buffer(document);
}
