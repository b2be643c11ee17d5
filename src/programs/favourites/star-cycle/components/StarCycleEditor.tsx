/*
 * Turns a program draft into editable controls for the settings in `names`. Rows are read from the
 * draft, filtered once and then split: toggles become switches in a list at the bottom, the others
 * chip groups above it. No state is kept here, so each press goes out through `onChange` and
 * becomes visible when a new draft comes in.
 */
import { ChipGroup } from '@/_shared/blocks/filter-page/ChipGroup';
import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import { ListItem } from '@/_shared/design-system/components/items/ListItem';
import { translate } from '@/app/core/translate';
import { isDryKey } from '../../../engine/model/definitions';
import type { ProgramDraft } from '../../../engine/model/draft/ProgramDraft';
import { choicesOf, rowsOf } from '../../../engine/model/draft/readDraft';
import { isOn } from '../../../engine/model/values';

interface StarCycleEditorProps {
  draft: ProgramDraft;
  /** The parameters that the appliance can remember. */
  names: readonly string[];
  /**
   * Gets an object with just the changed parameter, such as `{ temp: '60' }`, so the receiver has
   * to keep the other values itself.
   */
  onChange: (values: Record<string, string>) => void;
}

/** The settings of a program that is about to become the star cycle. */
export function StarCycleEditor({ draft, names, onChange }: StarCycleEditorProps) {
  // The order of the clusters is the order on screen. `starParameterNames` also yields
  // `delayTime`, so a list made by it wouldn't keep that row out without the explicit test.
  const rows = (['main', 'drying', 'options', 'more'] as const)
    .flatMap((cluster) => rowsOf(draft, cluster))
    .filter(({ key, typology }) => typology !== 'fixed' && key !== 'delayTime' && names.includes(key));
  // Holds the same row objects as `rows`, because the chip groups leave toggles out by identity;
  // with copies, a toggle would appear twice.
  const switches = rows.filter(({ typology }) => typology === 'toggle');
  return (
    <>
      {rows
        .filter((row) => !switches.includes(row))
        .map((row) => (
          <ChipGroup
            key={row.key}
            title={translate(row.label)}
            choices={choicesOf(row).map(({ value, text }) => ({ value, label: text }))}
            values={[row.value]}
            // Drying has no chip for "off": pressing the chosen one switches it off.
            onChange={(values) =>
              onChange({ [row.key]: values.at(-1) ?? (isDryKey(row.key) ? '0' : (row.value ?? '0')) })
            }
          />
        ))}
      <ListItem>
        {switches.map(({ key, label, value }) => (
          <ItemSemantic
            key={key}
            title={translate(label)}
            interactionType="toggle"
            isSelected={isOn(value)}
            onPress={() => onChange({ [key]: isOn(value) ? '0' : '1' })}
          />
        ))}
      </ListItem>
    </>
  );
}
