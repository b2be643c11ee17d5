/*
 * Offers the blade positions of a ceiling unit and keeps no state of its own: each choice goes
 * into the drawer's draft. While no blade is selected, it shows a switch between moving the blades
 * together and one by one. Together means one set of tiles for all blades. One by one means a
 * list, where a press selects a blade and sets the POSITION step, so that the next render shows
 * the tiles for that blade alone.
 */
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { translate } from '@/app/core/translate';
import { NO_VALUE } from '@/app/core/units';
import { isOffered } from '../model/acParameters';
import { allBladesAt, bladeParameter, sharedPosition, type FourSidesWindType } from '../model/blades';
import { bladePositionTitle, directionFanCAC, directionFanRAC, getCACBlades } from '../model/directions';
import type { PickerProps } from './PickerProps';

/** The four blades of a ceiling unit: one position for all, or a separate one for each. */
export function BladeDirectionPicker({ unit, definitions, draft, onChange }: PickerProps) {
  const { positionBladeCAC: positions, fourSidesWindType, selectedBlade } = draft;
  // The outlet decides which directions exist, and the program's definition which of them are
  // allowed. While no blade is selected, the definition of blade 1 stands for all of them.
  const offered = (unit.outlet === 'cassette' ? directionFanCAC() : directionFanRAC())
    .filter(({ id }) => isOffered(definitions?.[bladeParameter(selectedBlade ?? 1)], id))
    .map(({ id, title, svg }) => ({ value: id, label: title, icon: svg }));
  const tiles = {
    layout: 'tiles',
    choices: offered,
    accessibilityLabel: translate('AC.PROGRAM_DETAIL.POSITION'),
  } as const;

  if (selectedBlade) {
    // Copies the other positions, so with blade 2 selected only the entry for 2 changes.
    const place = (position: number) =>
      onChange({ ...draft, positionBladeCAC: { ...positions, [selectedBlade]: position } });
    return <OneChoice {...tiles} value={positions[selectedBlade]} onChange={place} />;
  }

  // The switch changes fourSidesWindType alone and leaves the positions as they are. Choosing a
  // tile for all blades, however, replaces the separate positions.
  return (
    <>
      <SegmentedControl<FourSidesWindType>
        accessibilityLabel={translate('AC.PROGRAM_DETAIL.AIR_FLOW_DIRECTION')}
        segments={[
          { value: '1', label: translate('AC.PROGRAM_DETAIL.BLADES_TOGETHER') },
          { value: '0', label: translate('AC.PROGRAM_DETAIL.BLADES_ONE_BY_ONE') },
        ]}
        value={fourSidesWindType}
        onChange={(windType) => onChange({ ...draft, fourSidesWindType: windType })}
      />
      {fourSidesWindType === '1' ? (
        <OneChoice
          {...tiles}
          value={Number(sharedPosition(positions))}
          onChange={(position) => onChange({ ...draft, positionBladeCAC: allBladesAt(position) })}
        />
      ) : (
        <List.Item>
          {getCACBlades(draft.values).map(({ id, svg }) => (
            <Item.Semantic
              key={id}
              interactionType="navigation"
              title={translate('AC.PROGRAM_DETAIL.BLADE_NUMBER', { number: id })}
              leadingIcon={{ iconMonochromeName: svg }}
              feedback={{ label: positions[id] === undefined ? NO_VALUE : bladePositionTitle(positions[id]) }}
              onPress={() => onChange({ ...draft, step: 'POSITION', selectedBlade: id })}
            />
          ))}
        </List.Item>
      )}
    </>
  );
}
