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

/**
 * The focus ring follows the element's rounded corners, and has a white one inside, for dark panels. Elements that only
 * scripts can focus have none. Rows fill their card, so their ring is inside. Text fields draw their own.
 */
const focusRing =
  ':where(:focus-visible){outline:2px solid #0A648B;outline-offset:2px;border-radius:4px}:where([tabindex="-1"]:focus-visible){outline:none}:where([role=menuitem]:focus-visible){outline-offset:-2px}:is(button,a,[tabindex="0"]):focus-visible:not([role=menuitem],input,textarea){box-shadow:0 0 0 2px #fff!important}';
/** Only text elements have this attribute. Only words that may be too long for a line are hyphenated. */
const hyphenation = '[dir="auto"]{hyphens:auto;hyphenate-limit-chars:14 5 5}';

/**
 * A `GestureArea` that lets the page scroll goes on doing so: the library sets "none" on the element when the gesture
 * is rendered again.
 */
const scrolling = '[data-touch="pan-y"]{touch-action:pan-y!important}';

/** In a low window, as after zooming in, nothing would be left for a list below its tabs, search and filters. */
const lowWindow = '@media (max-height:520px){[data-room=own]{overflow:hidden auto}[data-room=own]>*{min-height:420px}}';

/**
 * In a high-contrast mode the colours are gone by which buttons, choices and the length of a bar are told. A focus ring
 * takes the place of these outlines. Texts beside a bar don't keep their own colours.
 */
const highContrast =
  '@media (forced-colors:active){button:not(:focus-visible){outline:1px solid;outline-offset:-1px}:is([aria-selected=true],[aria-checked=true]):not(:focus-visible){outline:2px solid Highlight;outline-offset:-2px}[role=progressbar][aria-valuenow]{forced-color-adjust:none}[role=progressbar] [dir]{forced-color-adjust:auto}}';

/** Global CSS that the components' own styles can't express. */
export function addPageStyles() {
  // Code for rules and services also runs in Node, without a document.
  if (typeof document === 'undefined') return;

  // A browser loads a font when it's first used, and hides the text until then instead of using a fallback font. The
  // wide weight range prevents synthetic bold on fonts that are already bold.
  const fontFaces = Object.entries(faces).map(
    ([family, asset]) =>
      `@font-face{font-family:"${family}";src:url("${addressOf(asset)}");font-weight:100 900;font-display:block}`,
  );
  const sheet = document.createElement('style');
  sheet.textContent = [...fontFaces, focusRing, hyphenation, scrolling, lowWindow, highContrast].join('');
  document.head.append(sheet);

  // Preloads the fonts of the first screen.
  for (const family of [families.regular, families.bold]) void document.fonts.load(`16px "${family}"`);
}
