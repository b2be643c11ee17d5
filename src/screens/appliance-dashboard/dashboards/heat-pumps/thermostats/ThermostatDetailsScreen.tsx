/*
 * Edits the name of a room or a zone, a room's category and the settings of its thermostat. The
 * route decides which: with an `id` the page is about that room, without one about the whole zone.
 * Name and category are saved through one shared `useScheduleChange`, so they share the saving
 * state and the outcome. The switch and the setting rows are separate components that don't go
 * through it.
 */
import { useState } from 'react';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { NameDialog } from '@/_shared/blocks/name-dialog/NameDialog';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import type { Room } from '@/services/model/records/heatPump';
import { airToWaterSlice } from '../state/airToWaterSlice';
import { useKnown } from '../useKnown';
import { DetailChoice } from './DetailChoice';
import { thermostatRows, zoneRows } from './model/details';
import { RoomCategory } from './RoomCategory';
import { ThermostatSwitch } from './ThermostatSwitch';
import { usePlace } from './usePlace';
import { useZonePage } from './useZonePage';

const { updateRoom, updateZone } = airToWaterSlice.actions;

/** The name of a room or a zone, and its thermostat's settings. */
export function ThermostatDetailsScreen() {
  const { idZone, id } = useKuvRoute<'ThermostatDetails'>().params;
  const { zone, room, title } = usePlace(idZone, id);
  const page = useZonePage(!!zone);
  const { submit, isSaving, outcome } = useScheduleChange();
  // While the dialog is open, it shows the outcome itself and the page's own note is hidden, so a
  // failure appears only once.
  const [isNaming, setIsNaming] = useState(false);
  const close = () => setIsNaming(false);
  const nameTitle = translate(id ? 'ATW.THERMOSTAT_DETAILS.SETTING.EDIT_NAME.TITLE' : 'ATW.SETTINGS.ZONE_NAME');

  // Does nothing until the room is loaded, because the request needs its present values.
  const changeRoom = (changed: Partial<Room>, onSaved?: () => void) => {
    if (!room) return;
    // The request carries both name and category, so the one that isn't changed is filled in from
    // the room. For example, `{ category }` alone keeps the present `roomName`.
    const { id: roomId, roomName, category } = { ...room, ...changed };
    submit(updateRoom({ zone: idZone, roomId, roomName, category }), onSaved);
  };
  // `close` is handed over as the callback for a saved change instead of being called here, so the
  // dialog stays open while saving.
  const rename = (name: string) =>
    id ? changeRoom({ roomName: name }, close) : submit(updateZone({ zoneId: idZone, zoneName: name }), close);

  const allRows = id ? thermostatRows(Number(id)) : zoneRows(Number(idZone));
  // Only the settings whose parameters are known for this appliance are shown. Filtering `allRows`
  // keeps their order.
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
