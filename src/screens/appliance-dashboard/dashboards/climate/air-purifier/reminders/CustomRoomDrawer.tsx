/*
 * Edits the name of one room in local state and sends it as a request. An existing room is renamed
 * through `setReminder`, as its name travels with its reminder, and a new one goes through
 * `sendCreationRoom`. Renaming, creating and deleting share one `submit`, so they also share the
 * progress and the note about a failed change. Deletion is asked about first, in a dialog that is
 * rendered only for an existing room.
 */
import { useState } from 'react';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { translate } from '@/app/core/translate';
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import type { PurifierRoom } from '@/services/model/records/purifier';
import { DrawerConfirmFooter } from '../components/DrawerConfirmFooter';
import { PurifierDrawer } from '../components/PurifierDrawer';
import { LONGEST_ROOM_NAME, reminderOf } from '../model/reminders';
import { airPurifierSlice } from '../state/airPurifierSlice';

const { deleteCreatedRoom, sendCreationRoom, setReminder } = airPurifierSlice.actions;

interface CustomRoomDrawerProps {
  isVisible: boolean;
  /** Undefined for a new room. */
  room: PurifierRoom | undefined;
  /**
   * Called after a confirmed change as well as on dismissal. `SanitisingReminderScreen` uses it to
   * return to the rooms.
   */
  onClose: () => void;
}

/** Creates, renames or deletes a room. Stays open with the typed name until the cloud has confirmed the change. */
export function CustomRoomDrawer({ room, ...drawer }: CustomRoomDrawerProps) {
  // Taken from `room` on the first render only. To show another room's name, the parent has to
  // remount the drawer with a new `key`.
  const [roomName, setRoomName] = useState(room?.name ?? '');
  const [isDeleting, setIsDeleting] = useState(false);
  const { submit, isSaving, outcome } = useScheduleChange();

  // `roomName` comes after the spread, so it replaces the old name while the room's other reminder
  // fields are sent as they were. A new room starts with `active: false`, which keeps it
  // selectable in `RoomsDrawer`.
  const save = () =>
    submit(
      room ? setReminder({ ...reminderOf(room), roomName }) : sendCreationRoom({ roomName, active: false }),
      drawer.onClose,
    );
  return (
    <PurifierDrawer
      {...drawer}
      title={translate(room ? 'AP.Q_BREVIA.EDIT_CUSTOM_ROOM' : 'AP.Q_BREVIA.CUSTOM_ROOM')}
      description={translate(room ? 'AP.Q_BREVIA.EDIT_ROOM_NAME' : 'AP.Q_BREVIA.CREATE_CUSTOM')}
      action={
        room && {
          iconMonochromeName: 'icon.cross.delete',
          accessibilityLabel: translate('AP.Q_BREVIA.DELETE_ROOM'),
          onPress: () => setIsDeleting(true),
        }
      }
      footer={
        <DrawerConfirmFooter
          buttonText={translate('GLOBALS.GENERAL.CONFIRM')}
          problem={roomName ? undefined : translate('AP.Q_BREVIA.CREATE_CUSTOM')}
          isLoading={isSaving}
          onPressButton={save}
        />
      }
    >
      <NotSavedNote outcome={outcome} />
      <TextField
        label={translate('AP.Q_BREVIA.ROOM_NAME')}
        placeholder={translate('AP.Q_BREVIA.INSERT_NAME')}
        value={roomName}
        onChange={setRoomName}
        maxLength={LONGEST_ROOM_NAME}
        helperText={`${roomName.length}/${LONGEST_ROOM_NAME}`}
      />
      {room && (
        <QuestionDialog
          isVisible={isDeleting}
          title={translate('AP.Q_BREVIA.DELETE_ROOM')}
          description={translate('AP.Q_BREVIA.DELETE_ROOM_SUBTITLE', { room: room.name })}
          button={{ label: translate('AP.Q_BREVIA.DELETE_ROOM'), variant: 'dangerPrimary' }}
          onAnswer={(isConfirmed) => {
            // Either answer closes the question. The drawer itself stays until `submit` calls
            // `onClose`.
            setIsDeleting(false);
            if (isConfirmed) submit(deleteCreatedRoom(room.id), drawer.onClose);
          }}
        />
      )}
    </PurifierDrawer>
  );
}
