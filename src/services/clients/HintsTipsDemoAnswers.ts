/*
 * Answers requests for hints and their categories in the demo. Hints come from two sources: a
 * handwritten table for each appliance type, built once when the module loads, and the shared
 * hintTopics, which are turned into hints again on each request. Categories are joined in the same
 * way, with the handwritten ones first. An appliance type that neither source knows gets an empty
 * list.
 */
import type { Hint, HintCategory } from '../model/records/Hint';
import type { DemoAnswers } from '../model/endpoint';
import type { hintsEndpoints } from '../model/hintsEndpoints';
import { hintTopics, type HintTopic } from './hints/hintTopics';

/** The creation time of each hint, one minute apart, since the app builds a hint's id from it. */
let minutes = 0;
/**
 * The counter goes up before it is used, so the first hint is dated 10:01. Date.UTC carries
 * minutes above 59 into the next hour, so the times stay valid and distinct however often hints
 * are built.
 */
const written = () => new Date(Date.UTC(2020, 11, 15, 10, (minutes += 1))).toISOString();

/** A hint whose texts have keys that end in _TITLE and _DESCRIPTION. */
function hint(category: string, text: string, more: Partial<Hint> = {}): Hint {
  // Read once, because the id, SK and both dates must hold the same time and a second call would
  // give a later one.
  const createdAt = written();
  // The values in more come last and replace the defaults, but they don't change an id or SK
  // already built: a cooking tip has a numeric createdAt, while its id still ends in the ISO time.
  return {
    category,
    id: `${category}#${createdAt}`,
    PK: 'hints#',
    SK: `hints#${category}#${createdAt}`,
    createdAt,
    lastUpdate: createdAt,
    title: `HINTS.${text}_TITLE`,
    body: `HINTS.${text}_DESCRIPTION`,
    steps: [],
    multipleCards: false,
    ...more,
  };
}

/** These hints have another format: their days are numbers and their steps a string. */
const cookingTip = (text: string) =>
  hint('COOKING_TIPS_MW', `COOKING_TIPS.${text}`, {
    brand: 'mordan',
    createdAt: 44186.69880212963,
    lastUpdate: 44186.69880212963,
    steps: '[]',
    multipleCards: 'false',
  });
const picture = (name: string) => ({ imagePath: `images/${name}.jpg` });

/** The oldest format: the id is only the creation time, and there are never several steps. */
function climateHint(text: string, image: string, more: Partial<Hint> = {}): Hint {
  // Takes out the two fields that this format doesn't have. The title and body keys still come
  // from hint, unless more replaces them.
  const { steps: _s, multipleCards: _m, ...own } = hint('SMART_USE', `AC_SMART_USE.${text}`, more);
  const id = String(own.createdAt);
  return { ...own, ...picture(image), id, SK: `hints#${id}`, applianceType: 'AC' };
}

/**
 * The order matters for the ids: the three AC hints are built first and get 10:01 to 10:03, the OV
 * hints 10:04 to 10:06.
 */
const hints: Record<string, Hint[]> = {
  AC: [
    climateHint('GOOGLE_ASSISTENT', 'AC_HINT_GA', { title: 'HINTS.AC_SMART_USE.GOOGLE_ASSISTENT_TITILE' }),
    climateHint('ECO_SENSOR', 'AC_HINT_SENSOR'),
    climateHint('TIMER', 'AC_HINT_TIMER'),
  ],
  OV: [
    hint('CLEAN_OVEN', 'CLEAN_OVEN.FIRST_USE', picture('OV_HINT_FIRST_USAGE')),
    hint('WHAT_COOK', 'WHAT_COOK.BAKED_POTATOES', { ...picture('OV_HINT_POTATOES'), sortOrder: 10 }),
    hint('ENJOY_FUNCTION', 'ENJOY_FUNCTION.GORVA_BAKE', picture('OV_HINT_GORVA BAKE')),
  ],
  MW: [
    hint('ACCESSORIES_MW', 'MW_ACCESSORIES.CRISPING_PAN', { brand: 'mordan' }),
    hint('ACCESSORIES_MW', 'MW_ACCESSORIES.STEAMER', { brand: 'mordan' }),
    ...['FUNGHI', 'VEGETABLES', 'FISH'].map(cookingTip),
  ],
};

const category = (type: string, code: string, title: string, more: Partial<HintCategory>): HintCategory => ({
  code,
  applianceType: type,
  id: `${type}#${code}`,
  PK: 'hints-category#',
  SK: `hints-category#${type}#${code}`,
  createdAt: '2020-12-15T10:00:00.000Z',
  lastUpdate: '2020-12-15T10:00:00.000Z',
  title,
  ...more,
});
const ofOvens = (code: string, image: string) =>
  category('OV', code, `QEM_NQS.DISCOVER.${code}`, {
    ...picture(`OV_HINTS_CAT_${image}`),
    description: `QEM_NQS.DISCOVER.${code}_DESCRIPTION`,
  });

const categories: Record<string, HintCategory[]> = {
  OV: [ofOvens('CLEAN_OVEN', 'CLEAN'), ofOvens('ENJOY_FUNCTION', 'ENJOY_FUNCTION'), ofOvens('WHAT_COOK', 'WHAT_COOK')],
  MW: [
    category('MW', 'FOODS_MW', 'MW.DISCOVER.FOODS', picture('hints-FOODS_MW')),
    category('MW', 'USEFUL_TIPS_MW', 'MW.DISCOVER.USEFUL_TIPS', picture('hints-USEFUL_TIPS_MW')),
  ],
};

/**
 * Compares with some instead of includes, which would not accept a plain string for a narrower
 * element type.
 */
const topicsOf = (type: string) => hintTopics.filter(({ types }) => types.some((each) => each === type));

/**
 * The name is used for text keys and pictures, the code for the category; without a name, the code
 * serves for both. The position in the topic becomes the sortOrder.
 */
const hintsOfTopic = ({ code, name = code, newHints, withStep, ...topic }: HintTopic) =>
  topic.hints.map((own, sortOrder) => {
    const step = (text: string) => `HINTS.LIBRARY.${name}.${own}_STEP_${text}`;
    const image = picture(`hint-${name}-${own}`);
    // The fixed id replaces the one made from the creation time. These hints are rebuilt on each
    // request, so a time-based id would change every time.
    return hint(code, `LIBRARY.${name}.${own}`, {
      ...image,
      id: `${code}#${own}`,
      sortOrder,
      isNew: newHints?.includes(own),
      steps: withStep?.includes(own)
        ? [{ ...image, title: step('TITLE'), description: step('DESCRIPTION'), warningText: step('WARNING') }]
        : [],
    });
  });

function categoriesOf(type: string) {
  const first = categories[type] ?? [];
  // A topic whose code already has a handwritten category is left out, so that the category isn't
  // listed twice. Its hints are still returned by hintsFor.
  const further = topicsOf(type)
    .filter((topic) => !first.some(({ code }) => code === topic.code))
    .map(({ code, name = code, brand, series, newHints }) =>
      category(type, code, `HINTS.TOPICS.${name}_TITLE`, {
        ...picture(`hints-${name}`),
        description: `HINTS.TOPICS.${name}_DESCRIPTION`,
        brand,
        series,
        hasNewItems: Boolean(newHints),
      }),
    );
  return [...first, ...further];
}

/**
 * An empty or absent category means no filter, so the hints of the whole appliance type are
 * returned.
 */
export function hintsFor({ applianceType = '', category: wanted }: { applianceType?: string; category?: string }) {
  const all = [...(hints[applianceType] ?? []), ...topicsOf(applianceType).flatMap(hintsOfTopic)];
  return all.filter((entry) => !wanted || entry.category === wanted);
}

export const hintsTipsDemoAnswers: DemoAnswers<typeof hintsEndpoints> = {
  retrieveHints: (query) => ({ payload: hintsFor(query) }),
  retrieveHintsCategory: ({ applianceType }) => ({ payload: categoriesOf(applianceType) }),
  retrieveTroubleshootingCategory: ({ applianceType }) => ({
    payload: categoriesOf(applianceType).filter(({ code }) => code.includes('TROUBLESHOOTING')),
  }),
};
