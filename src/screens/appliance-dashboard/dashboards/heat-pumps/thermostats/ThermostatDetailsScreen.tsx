import { useState } from 'react';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { NameDialog } from '@/_shared/blocks/name-dialog/NameDialog';
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useSetting } from '@/appliances/hooks/useSetting';
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import type { Room } from '@/services/model/records/heatPump';
import { airToWaterSlice } from '../state/airToWaterSlice';
import { useKnown } from '../useKnown';
import { thermostatRows, zoneRows, type DetailRow } from './model/details';
import { RoomCategory } from './RoomCategory';
import { usePlace } from './usePlace';
import { useZonePage } from './useZonePage';

const { updateRoom, updateZone } = airToWaterSlice.actions;

/** Switches the heating and cooling of a room on or off. */
function ThermostatSwitch({ number }: { number: number }) {
  const { value, state, choose } = useSetting(`onOffStatusTempCon${number}`);
  return (
    <Item.Semantic
      interactionType="toggle"
      title={translate('ATW.THERMOSTAT_DETAILS.ON')}
      isSelected={value === '1'}
      state={state}
      onPress={() => choose(value === '1' ? 0 : 1)}
      testID="thermostat-on"
    />
  );
}

/** A setting of the heat pump, with a drawer for changing it. */
function DetailChoice({ name, title, choices }: DetailRow) {
  const { value = '', state, choose } = useSetting(name);
  const [isOpen, setIsOpen] = useState(false);
  const options = Object.entries(choices).map(([code, end]) => ({
    value: code,
    label: translate(`ATW.THERMOSTAT_DETAILS.${end}`),
  }));
  return (
    <>
      <Item.Semantic
        interactionType="navigation"
        title={translate(title)}
        description={options.find((option) => option.value === value)?.label}
        state={state}
        onPress={() => setIsOpen(true)}
        testID={`detail-${name}`}
      />
      <ChoiceDrawer
        isVisible={isOpen}
        title={translate(title)}
        value={value}
        choices={options}
        onConfirm={(code) => choose(code)}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

/** The name of a room or a zone, and its thermostat's settings. */
export function ThermostatDetailsScreen() {
  const { idZone, id } = useKuvRoute<'ThermostatDetails'>().params;
  const { zone, room, title } = usePlace(idZone, id);
  const page = useZonePage(!!zone);
  const { submit, isSaving, outcome } = useScheduleChange();
  const [isNaming, setIsNaming] = useState(false);
  const close = () => setIsNaming(false);
  const nameTitle = translate(id ? 'ATW.THERMOSTAT_DETAILS.SETTING.EDIT_NAME.TITLE' : 'ATW.SETTINGS.ZONE_NAME');

  const changeRoom = (changed: Partial<Room>, onSaved?: () => void) => {
    if (!room) return;
    const { id: roomId, roomName, category } = { ...room, ...changed };
    submit(updateRoom({ zone: idZone, roomId, roomName, category }), onSaved);
  };
  const rename = (name: string) =>
    id ? changeRoom({ roomName: name }, close) : submit(updateZone({ zoneId: idZone, zoneName: name }), close);

  const allRows = id ? thermostatRows(Number(id)) : zoneRows(Number(idZone));
  const known = useKnown(allRows.map((row) => row.name));
  const rows = allRows.filter((row) => known.includes(row.name));
  return (
    <PageFrame title={id ? title : translate('ATW.THERMOSTAT_DETAILS.SETTING.MODE.TITLE')} {...page}>
      {!isNaming && <NotSavedNote outcome={outcome} />}
      <List.Item>
        <Item.Semantic
          interactionType="navigation"
          title={nameTitle}
          description={title}
          onPress={() => setIsNaming(true)}
          testID="name"
        />
        {room && (
          <RoomCategory
            category={room.category}
            isSaving={isSaving}
            onChange={(category) => changeRoom({ category })}
          />
        )}
      </List.Item>
      {(id || rows.length > 0) && (
        <List.Item>
          {id && <ThermostatSwitch number={Number(id)} />}
          {rows.map((row) => (
            <DetailChoice key={row.name} {...row} />
          ))}
        </List.Item>
      )}
      {isNaming && (
        <NameDialog
          title={nameTitle}
          name={title ?? ''}
          field={{ label: nameTitle, testID: 'name-field' }}
          button={{ label: translate('GLOBALS.GENERAL.CONFIRM'), testID: 'confirm-name' }}
          missingText={translate('ATW.THERMOSTAT_DETAILS.NAME_MISSING')}
          onConfirm={rename}
          onClose={close}
          isSaving={isSaving}
          outcome={outcome}
        />
      )}
    </PageFrame>
  );
}
