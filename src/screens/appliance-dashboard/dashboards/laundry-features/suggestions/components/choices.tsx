import type { Choice } from '@/_shared/blocks/choices/model/Choice';
import { SeveralChoices } from '@/_shared/blocks/choices/SeveralChoices';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { checkTranslationAccuracy, translate } from '@/app/core/translate';
import * as loads from '@/generated/icons/loads';

/** Icons by list and choice. */
const icons: Record<string, Record<string, AnyIcon | undefined> | undefined> = {
  FABRIC: {
    COTTON: loads.LoadCotton,
    MIXED: loads.LoadMixed,
    SYNTHETIC: loads.LoadSynthetic,
    SHIRTS: loads.LoadShirts,
    SPORT: loads.LoadSport,
    DELICATE: loads.LoadDelicate,
    WOOL: loads.LoadWool,
  },
  DISHES: { PLATES: loads.LoadPlates, GLASS: loads.LoadGlass, POTS: loads.LoadPots, PLASTIC: loads.LoadPlastic },
  /** Three shirts, so not for dishes. */
  DIRT: { 1: 'icon.wash.dirty-level-low', 2: 'icon.wash.dirty-level-mid', 3: 'icon.wash.dirty-level-high' },
};

const isValue = (value: unknown) => typeof value === 'string' || typeof value === 'number';

/** The choices that the cloud offers, with their texts. Those that the app doesn't know stay readable. */
export const choicesOf = (list: string, offered: unknown, isPlain = false): Choice<string>[] =>
  (Array.isArray(offered) ? offered : []).filter(isValue).map((given) => {
    const value = String(given);
    const key = `SUGGESTION.${list}.${value}`;
    const description = checkTranslationAccuracy(`${key}_HINT`) ? translate(`${key}_HINT`) : undefined;
    return { value, label: translate(key), description, icon: isPlain ? undefined : icons[list]?.[value] };
  });

/** The body of a question with multiple choice. */
export const severalOf = (list: string, offered: unknown) =>
  function Several(values: string[] | undefined, onChange: (values: string[]) => void) {
    return <SeveralChoices layout="tiles" choices={choicesOf(list, offered)} values={values} onChange={onChange} />;
  };
