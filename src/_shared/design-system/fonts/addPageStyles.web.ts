import { getAssetByID } from '@react-native/assets-registry/registry';
import black from '@expo-google-fonts/lato/900Black/Lato_900Black.ttf';
import blackItalic from '@expo-google-fonts/lato/900Black_Italic/Lato_900Black_Italic.ttf';
import bold from '@expo-google-fonts/lato/700Bold/Lato_700Bold.ttf';
import boldItalic from '@expo-google-fonts/lato/700Bold_Italic/Lato_700Bold_Italic.ttf';
import italic from '@expo-google-fonts/lato/400Regular_Italic/Lato_400Regular_Italic.ttf';
import regular from '@expo-google-fonts/lato/400Regular/Lato_400Regular.ttf';
import { families } from '../model/families';

const faces = {
  [families.regular]: regular,
  [families.regularItalic]: italic,
  [families.bold]: bold,
  [families.boldItalic]: boldItalic,
  [families.bolder]: black,
  [families.bolderItalic]: blackItalic,
};

function addressOf(asset: number | string) {
  if (typeof asset === 'string') return asset;
  const { httpServerLocation, name, type } = getAssetByID(asset);
  return `${httpServerLocation}/${name}.${type}`;
}

/** As round as what it surrounds. What only a script can focus has none. Rows fill their card, so theirs lies inside. */
const focusRing =
  ':where(:focus-visible){outline:2px solid #0A648B;outline-offset:2px;border-radius:4px}:where([tabindex="-1"]:focus-visible){outline:none}:where([role=menuitem]:focus-visible){outline-offset:-2px}';
/** Texts alone have this attribute. Only words that may not fit a line are divided. */
const hyphenation = '[dir="auto"]{hyphens:auto;hyphenate-limit-chars:14 5 5}';

/** What the page needs beside the components' own styles. */
export function addPageStyles() {
  // Rules and services are also run outside a browser.
  if (typeof document === 'undefined') return;

  // A browser fetches a face when a text first uses it, and keeps that text invisible meanwhile rather than drawing it
  // in another font. The wide range of weights keeps it from thickening a face that is bold already.
  const fontFaces = Object.entries(faces).map(
    ([family, asset]) =>
      `@font-face{font-family:"${family}";src:url("${addressOf(asset)}");font-weight:100 900;font-display:block}`,
  );
  const sheet = document.createElement('style');
  sheet.textContent = [...fontFaces, focusRing, hyphenation].join('');
  document.head.append(sheet);

  // The faces of the first screen are on their way before anything is drawn.
  for (const family of [families.regular, families.bold]) void document.fonts.load(`16px "${family}"`);
}
