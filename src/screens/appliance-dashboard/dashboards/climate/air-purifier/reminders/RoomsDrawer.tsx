/*
 * Shows the rooms as a radio group and reports the confirmed one by its id. The selection is local
 * until then, so dismissing the drawer changes nothing for the parent. Renaming and adding rooms
 * are left to the parent through `onEdit`.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { translate } from '@/app/core/translate';
import { PurifierAddCircle } from '@/generated/icons/airPurifier';
import type { PurifierRoom } from '@/services/model/records/purifier';
import { DrawerConfirmFooter } from '../components/DrawerConfirmFooter';
import { PurifierDrawer } from '../components/PurifierDrawer';
import { SelectableModeCard } from '../components/SelectableModeCard';
import { roomTitle } from '../model/reminders';

interface RoomsDrawerProps {
  isVisible: boolean;
  /**
   * Includes the rooms with an active reminder. They are listed with that reason and are disabled.
   */
  rooms: readonly PurifierRoom[];
  /**
   * The room that is selected at first, if there is one.
   */
  roomId: string | undefined;
  onConfirm: (roomId: string) => void;
  /** Called without a room to create one. */
  onEdit: (room?: PurifierRoom) => void;
  onClose: () => void;
}

export function RoomsDrawer({ rooms, roomId, onConfirm, onEdit, ...drawer }: RoomsDrawerProps) {
  // `roomId` counts only when the drawer is mounted. The parent gives it a new `key` to start
  // again from the confirmed room and forget a selection that wasn't confirmed.
  const [selectedId, setSelectedId] = useState(roomId);
  // The check is needed for the type, as nothing may be selected yet.
  function confirm() {
    drawer.onClose();
    if (selectedId) onConfirm(selectedId);
  }

  // The footer's problem is decided by looking for the id in `rooms`, not by whether an id is set.
  // If 'c' is selected and only 'a' and 'b' are left, the user is asked to choose a room again.
  return (
    <PurifierDrawer
      {...drawer}
      title={translate('AP.Q_BREVIA.LAST_SESSION_ROOM')}
      description={translate('AP.Q_BREVIA.SELECT_ROOM')}
      footer={
        <DrawerConfirmFooter
          buttonText={translate('GLOBALS.GENERAL.CONFIRM')}
          problem={rooms.some(({ id }) => id === selectedId) ? undefined : translate('AP.Q_BREVIA.CHOOSE_ROOM')}
          onPressButton={confirm}
        />
      }
    >
      <Box gap={8} accessibilityRole="radiogroup">
        {rooms.map((room) => (
          <Box key={room.id} flexDirection="row" alignItems="center" gap={8}>
            <Box flex={1}>
              <SelectableModeCard
                title={roomTitle(room)}
                selected={room.id === selectedId}
                disabledReason={room.active ? translate('AP.Q_BREVIA.HAS_REMINDER') : undefined}
                description={room.active ? translate('AP.Q_BREVIA.HAS_REMINDER') : undefined}
                onCardPress={() => setSelectedId(room.id)}
              />
            </Box>
            {room.editable && (
              <Button.Icon
                variant="ghost"
                iconMonochromeName="icon.common.edit"
                accessibilityLabel={translate('AP.Q_BREVIA.RENAME', { room: room.name })}
                onPress={() => onEdit(room)}
              />
            )}
          </Box>
        ))}
      </Box>
      <Button.Action
        isFullWidth
        variant="secondary"
        iconMonochromeName={PurifierAddCircle}
        label={translate('AP.Q_BREVIA.ADD_ROOM')}
        onPress={() => onEdit()}
      />
    </PurifierDrawer>
  );
}
