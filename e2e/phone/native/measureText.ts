import Document from 'pdfkit';
import { isField, WINDOW, type Props, type View } from './ViewTree';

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
const SOFT_HYPHEN = '\u00AD';

function widthOf(text: string, { fontFamily, fontSize, letterSpacing }: Props) {
  const name = files[fontFamily ?? ''] ?? '400Regular';
  paper.font(`node_modules/@expo-google-fonts/lato/${name}/Lato_${name}.ttf`, fontSize ?? 14);
  return paper.widthOfString(text.replaceAll(SOFT_HYPHEN, '')) + text.length * (letterSpacing ?? 0);
}

/** The words of a text or a field, each with the space behind it and its style. */
function wordsOf(view: View, outer: Props = {}): [word: string, style: Props][] {
  const style = { ...outer, ...view.props };
  const { text = isField(view) ? '' : undefined, placeholder = '' } = view.props;
  if (text === undefined) return view.children.flatMap((child) => wordsOf(child, style));
  const shown = style.textTransform === 'uppercase' ? (text || placeholder).toUpperCase() : text || placeholder;
  return shown.split(/(?<=[ \n–—/\u00AD-])(?! )/).map((word) => [word, style]);
}

/** How much larger than set the system draws a text or a field. */
function scaleOf({ allowFontScaling, maxFontSizeMultiplier = Infinity }: Props) {
  return allowFontScaling === false ? 1 : Math.min(WINDOW.fontScale, maxFontSizeMultiplier);
}

/** The size of a text or a field whose lines may be `space` points wide, and the words that are longer than a line. */
export function measureText(view: View, space: number) {
  const { numberOfLines, multiline, fontSize, lineHeight } = view.props;
  const scale = scaleOf(view.props);
  const room = space / scale;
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
  const height = Math.min(lines, most) * (lineHeight ?? (fontSize ?? 14) * 1.2);
  return { width: width * scale, height: height * scale, broken };
}
