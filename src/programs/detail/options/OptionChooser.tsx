/*
 * Lets the user pick one value from the lists of an offer and reports it through `onChange`. The
 * chosen value belongs to the caller; only the picked tab and the search text are kept here. The
 * tab, or else the value, decides which list is shown, the search narrows it, and the result is
 * drawn as tiles, as a list or as an empty state.
 */
import { useState } from 'react';
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { Box } from '@/_shared/design-system/components/Box';
import { SearchBar } from '@/_shared/design-system/components/input/SearchBar';
import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import { TabBar } from '@/_shared/design-system/components/navigation/TabBar';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { matchesSearch } from '@/app/core/search';
import { GlyphMap } from '@/generated/icons/glyphs';
import { translate } from '@/app/core/translate';
import type { Cycle } from '../../engine/model/draft/ProgramDraft';
import { iconWithValue } from '../../engine/model/labels/optionIcons';
import { mainText } from '../../engine/model/labels/textKeys';
import { isHalfLoadOption } from '../../engine/model/options/halfLoad';
import { isOn } from '../../engine/model/values';
import { detailText } from '../model/detailText';
import { glyphOf } from '../model/glyphOf';
import { isStainKey, type OptionChoice, type OptionChoices } from '../model/optionChoices';
import { mapParametersToIconAndsSvg } from './mapParametersToIconAndsSvg';

interface OptionChooserProps {
  offer: OptionChoices;
  value: OptionChoice | undefined;
  onChange: (choice: OptionChoice) => void;
  /** Some series have pictures of their own for a value. */
  cycle: Cycle;
  /** Short values stand two to a row. */
  isCompact?: boolean;
}

/** Only values that have a picture of their own get one. What a level of dryness means depends on the series. */
function iconOf({ key, value }: OptionChoice, cycle: Cycle) {
  // Options outside `iconWithValue` get no picture. Only `dryLevel` asks for the series' own glyph
  // first, and the general picture steps in where there is none.
  if (!iconWithValue[key]) return undefined;
  const ofSeries = key === 'dryLevel' && glyphOf(cycle, key, value);
  return ofSeries ? GlyphMap[ofSeries] : mapParametersToIconAndsSvg(key, value);
}

/** The choices of one option. Drying has a switch and a tab for each way to dry, and stains can be searched. */
export function OptionChooser({ offer, value, onChange, cycle, isCompact }: OptionChooserProps) {
  const { lists, off, proposed } = offer;
  // Undefined until a tab is pressed, so that the shown list follows the selected value.
  const [tab, setTab] = useState<string>();
  const [search, setSearch] = useState('');
  // A pressed tab comes before the value's own list. If neither key is among the lists, the first
  // one is shown, and without lists nothing is drawn.
  const list = lists.find(({ key }) => key === (tab ?? value?.key)) ?? lists[0];
  if (!list) return null;

  // Stays false for an offer that has no off choice.
  const isOff = !!off && value?.id === off.id;
  const found = list.choices.filter(({ label }) => matchesSearch(label, search));
  const choose = (id: string) => {
    // Pressing the selected half load again deselects it.
    const isTakenBack = isHalfLoadOption(list.key) && id === value?.id;
    // Pressing the selected half load picks the first choice whose value isn't on, in place of the
    // pressed one. If there is no such choice, the press has no effect.
    const chosen = found.find((choice) => (isTakenBack ? !isOn(choice.value) : choice.id === id));
    if (chosen) onChange(chosen);
  };
  const switchOn = () => {
    // An earlier pressed tab would otherwise hide the list of the proposed choice. With the tab
    // cleared, the list follows the new value.
    setTab(undefined);
    if (proposed) onChange(proposed);
  };

  // Tiles have to be asked for with `isCompact` and are used only if no choice found has a
  // description. A single description turns the whole set into a list.
  return (
    <Box gap={16} width="100%">
      {off && (
        <ItemSemantic
          title={translate(mainText('DRYING'))}
          interactionType="toggle"
          isSelected={!isOff}
          onPress={isOff ? switchOn : () => onChange(off)}
          testID="drying-switch"
        />
      )}
      {lists.length > 1 && (
        <TabBar
          tabs={lists.map(({ key, title }) => ({ id: key, label: title.toLocaleUpperCase() }))}
          selected={list.key}
          onSelect={setTab}
          markStyle={{ height: 4 }}
        />
      )}
      {isStainKey(list.key) && (
        <SearchBar
          value={search}
          onChange={setSearch}
          placeholder={detailText('STAIN_SEARCH')}
          findsNothing={found.length === 0}
        />
      )}
      {found.length === 0 ? (
        <EmptyState
          variant="section"
          illustrationName="COLORFUL_TSHIRT"
          title={detailText('STAIN_NOT_FOUND_TITLE')}
          description={detailText('STAIN_NOT_FOUND_DESCRIPTION')}
        />
      ) : (
        <OneChoice
          choices={found.map((choice) => ({ ...choice, value: choice.id, icon: iconOf(choice, cycle) }))}
          layout={isCompact && found.every(({ description }) => !description) ? 'tiles' : 'list'}
          value={value?.id}
          onChange={choose}
          accessibilityLabel={list.title}
        />
      )}
    </Box>
  );
}
