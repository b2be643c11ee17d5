import Document from 'pdfkit';
import { isField, type Props, type View } from './ViewTree';

const files: Record<string, string | undefined> = {
  'Lato-Italic': '400Regular_Italic',
  'Lato-Bold': '700Bold',
  'Lato-BoldItalic': '700Bold_Italic',
  'Lato-Black': '900Black',
  'Lato-BlackItalic': '900Black_Italic',
};
/** Nothing is written on it: it only knows the widths of the fonts' glyphs. */
const paper = new Document();
const PIXEL = 0.34;

function widthOf(text: string, { fontFamily, fontSize, letterSpacing }: Props) {
  const name = files[fontFamily ?? ''] ?? '400Regular';
  paper.font(`node_modules/@expo-google-fonts/lato/${name}/Lato_${name}.ttf`, fontSize ?? 14);
  return paper.widthOfString(text) + text.length * (letterSpacing ?? 0);
}

/** The words of a text or a field, each with the space behind it and its style. */
function wordsOf(view: View, outer: Props = {}): [word: string, style: Props][] {
  const style = { ...outer, ...view.props };
  const { text = isField(view) ? '' : undefined, placeholder = '' } = view.props;
  if (text === undefined) return view.children.flatMap((child) => wordsOf(child, style));
  const shown = style.textTransform === 'uppercase' ? (text || placeholder).toUpperCase() : text || placeholder;
  return shown.split(/(?<=[ \n–—/-])(?! )/).map((word) => [word, style]);
}

/** The size of a text or a field whose lines may be `room` points wide, and the words that are longer than a line. */
export function measureText(view: View, room: number) {
  const { numberOfLines, multiline, fontSize, lineHeight } = view.props;
  let lines = 1;
  let filled = 0;
  let width = 0;
  const broken: string[] = [];
  for (const [word, style] of wordsOf(view)) {
    const visible = widthOf(word.trimEnd(), style);
    if (filled > 0 && filled + visible > room + PIXEL) {
      lines += 1;
      filled = 0;
    }
    if (visible > room + PIXEL) broken.push(word);
    width = Math.max(width, filled + visible);
    filled += widthOf(word, style);
    if (word.endsWith('\n')) {
      lines += 1;
      filled = 0;
    }
  }
  const most = isField(view) && !multiline ? 1 : numberOfLines || Infinity;
  return { width, height: Math.min(lines, most) * (lineHeight ?? (fontSize ?? 14) * 1.2), broken };
}
