/*
 * Collects a day with its time and a room in a draft, and saves them as that room's reminder. The
 * drawers fill the draft, and one name in `shown` decides which of them is visible. The draft
 * holds only the room's id, so the room is looked up among the stored ones on each render. After a
 * successful save the draft is emptied and the list of reminders opens. Adding or renaming a room
 * leads from the rooms to another drawer and back.
 */
import { useState } from 'react';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useReachesClosedApp } from '@/app/frame/permissions/useReachesClosedApp';
import { PurifierDoor } from '@/generated/icons/airPurifier';
import { CareSparkles } from '@/generated/icons/care';
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import type { PurifierRoom } from '@/services/model/records/purifier';
import { StaleNote } from '../../../../components/StaleNote';
import { Explanation } from '../components/Explanation';
import { useOverlays } from '../components/useOverlays';
import { dayAndHourText, reminderAt, roomTitle, type DayAndHour } from '../model/reminders';
import { airPurifierSlice } from '../state/airPurifierSlice';
import { useReading } from '../useReading';
import { CustomRoomDrawer } from './CustomRoomDrawer';
import { DayAndHourDrawer } from './DayAndHourDrawer';
import { RoomsDrawer } from './RoomsDrawer';

const { actions, selectors } = airPurifierSlice;

const DRAWER_LEAVES_MS = 500;

/** Creates a weekly reminder for a room. Links to the active reminders and to the sanitising itself. */
export function SanitisingReminderScreen() {
  // `isStale` is taken out because the rest is spread onto `DraftPage` as props.
  const { isStale, ...reading } = useReading('reminders');
  // Unlike on the list page, the active rooms are kept: `RoomsDrawer` shows them as disabled and
  // `running` counts them.
  const rooms = useAppSelector(selectors.getReminders)?.payload ?? [];
  // `opening` is part of the `key` of the two room drawers. When it changes they are remounted, so
  // that the selected room and the typed name start from the props again. `DayAndHourDrawer` has
  // no state of its own and needs no such key.
  const { shown, opening, open, close, passTo } = useOverlays<'rooms' | 'customRoom' | 'dayAndHour'>(DRAWER_LEAVES_MS);
  const draft = useDraft<{ roomId?: string; when?: DayAndHour }>({});
  const { roomId, when } = draft.values;
  // Undefined for a new room.
  const [edited, setEdited] = useState<PurifierRoom>();
  const reachesClosedApp = useReachesClosedApp();
  const { submit, ...saving } = useScheduleChange();

  // A chosen room that has been deleted, or has got a reminder in the meantime, is no longer found
  // and counts as not chosen. With `roomId` 'b' and an active room 'b', `room` is undefined,
  // although the draft still has the id.
  const room = rooms.find(({ id, active }) => id === roomId && !active);
  const running = rooms.filter(({ active }) => active).length;

  // Called with a room to rename it, and without one to create it. `edited` must be set by the
  // time the drawer is mounted, as `CustomRoomDrawer` reads the name only then. The chosen room is
  // dropped from the draft, so a room has to be confirmed again afterwards; `when` isn't part of
  // the change.
  function edit(own?: PurifierRoom) {
    setEdited(own);
    draft.change({ roomId: undefined });
    passTo('customRoom');
  }
  function save() {
    // Does nothing while the draft is incomplete. The check also narrows both types for
    // `reminderAt`.
    if (!room || !when) return;
    // The draft is emptied in the callback and not before, so the choices are still there if the
    // change isn't saved.
    submit(actions.setReminder(reminderAt(room, when)), () => {
      draft.change({ roomId: undefined, when: undefined });
      NavigationService.navigate('SanitisingReminderList');
    });
  }
  // The day is asked for first. If both are missing, the problem is `CHOOSE_DAY`; with a day but
  // no room it's `CHOOSE_ROOM`; with both the result is false, which means no problem.
  const missing = !when ? 'AP.Q_BREVIA.CHOOSE_DAY' : !room && 'AP.Q_BREVIA.CHOOSE_ROOM';

  // The drawers are rendered beside the page, not as its children. Closing the custom room leads
  // back to the rooms, while the other two close for good.
  return (
    <>
      <DraftPage
        {...reading}
        {...saving}
        draft={draft}
        subtitle={translate(`AP.Q_BREVIA.${reachesClosedApp ? 'DESCRIPTION' : 'ONLY_OPEN'}`)}
        saveLabel={translate('AP.Q_BREVIA.SAVE_REMINDER')}
        problem={missing ? translate(missing) : undefined}
        onSave={save}
      >
        {isStale && <StaleNote />}
        <PageSection title={translate('AP.Q_BREVIA.NEW_REMINDER')}>
          <List.Item>
            <Item.Semantic
              title={translate('AP.Q_BREVIA.DAY_AND_HOUR')}
              description={when ? dayAndHourText(when) : translate('AP.Q_BREVIA.CHOOSE')}
              leadingIcon={{ iconMonochromeName: 'icon.cross.schedule' }}
              interactionType="navigation"
              onPress={() => open('dayAndHour')}
              testID="day-and-hour"
            />
            <Item.Semantic
              title={translate('AP.Q_BREVIA.LAST_SESSION_ROOM')}
              description={room ? roomTitle(room) : translate('AP.Q_BREVIA.CHOOSE')}
              leadingIcon={{ iconMonochromeName: PurifierDoor }}
              interactionType="navigation"
              onPress={() => open('rooms')}
              testID="room"
            />
          </List.Item>
        </PageSection>
        <List.Item>
          <Item.Semantic
            title={translate('AP.Q_BREVIA.MY_REMINDERS')}
            feedback={running > 0 ? { label: String(running) } : undefined}
            leadingIcon={{ iconMonochromeName: 'icon.cross.notifications' }}
            interactionType="navigation"
            onPress={() => NavigationService.navigate('SanitisingReminderList')}
          />
          <Item.Semantic
            title={translate('AP.Q_BREVIA.SANITISE_NOW')}
            leadingIcon={{ iconMonochromeName: CareSparkles }}
            interactionType="navigation"
            onPress={() => NavigationService.navigate('ApplianceCommandPage')}
          />
        </List.Item>
      </DraftPage>
      <RoomsDrawer
        key={`rooms ${opening}`}
        isVisible={shown === 'rooms'}
        rooms={rooms}
        roomId={room?.id}
        onConfirm={(chosen) => draft.change({ roomId: chosen })}
        onEdit={edit}
        onClose={close}
      />
      <CustomRoomDrawer
        key={`room ${opening}`}
        isVisible={shown === 'customRoom'}
        room={edited}
        onClose={() => passTo('rooms')}
      />
      <DayAndHourDrawer
        isVisible={shown === 'dayAndHour'}
        value={when}
        onConfirm={(chosen) => draft.change({ when: chosen })}
        onClose={close}
      />
      <Explanation title={translate('AP.MODE_DIFFUSER.LEVEL_Q_BREVIA')} paragraphs={[translate('AP.Q_BREVIA.INFO')]} />
    </>
  );
}
