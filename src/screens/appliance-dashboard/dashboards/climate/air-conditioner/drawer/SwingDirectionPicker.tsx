/*
 * Sets the air flow of a unit that has flaps instead of blades. The SWING_TYPE step lists the
 * flaps with their present positions, and a press leads to the POSITION step, where tiles set the
 * parameter of the chosen flap. The step is part of the drawer's draft, so the drawer's back
 * button can return from it, while the chosen flap is known only here.
 */
import { useState } from 'react';
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { translate } from '@/app/core/translate';
import { AcAirFlow } from '@/generated/icons/airConditioner';
import { isOffered } from '../model/acParameters';
import { flapPositionTitle, flaps, getPositionSvg, type Flap } from '../model/directions';
import type { PickerProps } from './PickerProps';

/** Chooses the vertical or the horizontal flap, and its position. A console unit only has the vertical one. */
export function SwingDirectionPicker({ unit, definitions, draft, onChange }: PickerProps) {
  // Starts with the flap that is offered for every outlet, so the tiles have a valid flap even if
  // the draft begins at the POSITION step.
  const [flap, setFlap] = useState<Flap>('VERTICAL');
  const offered: Flap[] = unit.outlet === 'console' ? ['VERTICAL'] : ['VERTICAL', 'HORIZONTAL'];
  // AcAirFlow is used when there is no drawing for the value.
  const iconOf = (of: Flap, value = '') => getPositionSvg(value, of, unit.outlet === 'slimDuct') ?? AcAirFlow;

  if (draft.step === 'SWING_TYPE') {
    return (
      <List.Item>
        {offered.map((name) => (
          <Item.Semantic
            key={name}
            interactionType="navigation"
            title={translate(flaps[name].title)}
            leadingIcon={{ iconMonochromeName: iconOf(name, draft.values[flaps[name].parameter]) }}
            feedback={{ label: flapPositionTitle(name, draft.values[flaps[name].parameter]) }}
            onPress={() => {
              // React handles both updates of one press together, so the tiles appear for the
              // pressed flap at once.
              setFlap(name);
              onChange({ ...draft, step: 'POSITION' });
            }}
          />
        ))}
      </List.Item>
    );
  }

  // The flap decides which parameter the tiles read and write. Changing it here leaves the draft
  // alone, so a position already chosen for the other flap is kept.
  const { parameter, positions, title } = flaps[flap];
  return (
    <>
      {offered.length > 1 && (
        <SegmentedControl
          accessibilityLabel={translate('AC.PROGRAM_DETAIL.AIR_FLOW_DIRECTION')}
          segments={offered.map((value) => ({ value, label: translate(flaps[value].title) }))}
          value={flap}
          onChange={setFlap}
        />
      )}
      <OneChoice<string>
        layout="tiles"
        accessibilityLabel={translate(title)}
        choices={positions
          .filter((value) => isOffered(definitions?.[parameter], value))
          .map((value) => ({ value, label: flapPositionTitle(flap, value), icon: iconOf(flap, value) }))}
        value={draft.values[parameter]}
        onChange={(value) => onChange({ ...draft, values: { ...draft.values, [parameter]: value } })}
      />
    </>
  );
}
