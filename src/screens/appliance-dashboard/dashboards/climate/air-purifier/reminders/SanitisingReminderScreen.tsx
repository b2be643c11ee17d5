import { useState } from 'react';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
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
  const { isStale, ...reading } = useReading('reminders');
  const rooms = useAppSelector(selectors.getReminders)?.payload ?? [];
  const { shown, opening, open, close, passTo } = useOverlays<'rooms' | 'customRoom' | 'dayAndHour'>(DRAWER_LEAVES_MS);
  // No `useDraft` needed: the header asks before the page is left.
  const [roomId, setRoomId] = useState<string>();
  const [when, setWhen] = useState<DayAndHour>();
  // Undefined for a new room.
  const [edited, setEdited] = useState<PurifierRoom>();
  const { submit, isSaving, hasFailed } = useScheduleChange();

  const room = rooms.find(({ id, active }) => id === roomId && !active);
  const running = rooms.filter(({ active }) => active).length;

  function edit(own?: PurifierRoom) {
    setEdited(own);
    setRoomId(undefined);
    passTo('customRoom');
  }
  function save() {
    if (!room || !when) return;
    submit(actions.setReminder(reminderAt(room, when)), () => {
      setRoomId(undefined);
      setWhen(undefined);
      NavigationService.navigate('SanitisingReminderList');
    });
  }
  const buttonPrimary = {
    label: translate('AP.Q_BREVIA.SAVE_REMINDER'),
    isDisabled: !room || !when,
    disabledReason: translate(when ? 'AP.Q_BREVIA.CHOOSE_ROOM' : 'AP.Q_BREVIA.CHOOSE_DAY'),
    isLoading: isSaving,
    onPress: save,
    testID: 'save',
  };

  return (
    <>
      <PageFrame
        {...reading}
        subtitle={translate('AP.Q_BREVIA.DESCRIPTION')}
        buttons={reading.status ? undefined : { buttonPrimary }}
      >
        {isStale && <StaleNote />}
        {hasFailed && <NotSavedNote />}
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
      </PageFrame>
      <RoomsDrawer
        key={`rooms ${opening}`}
        isVisible={shown === 'rooms'}
        rooms={rooms}
        roomId={room?.id}
        onConfirm={setRoomId}
        onEdit={edit}
        onClose={close}
      />
      <CustomRoomDrawer
        key={`room ${opening}`}
        isVisible={shown === 'customRoom'}
        room={edited}
        onClose={() => passTo('rooms')}
      />
      <DayAndHourDrawer isVisible={shown === 'dayAndHour'} value={when} onConfirm={setWhen} onClose={close} />
      <Explanation title={translate('AP.MODE_DIFFUSER.LEVEL_Q_BREVIA')} paragraphs={[translate('AP.Q_BREVIA.INFO')]} />
    </>
  );
}
