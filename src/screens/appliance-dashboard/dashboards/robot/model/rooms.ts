import { translate } from '@/app/core/translate';

/** The rooms that can be selected for a scheduled cleaning. Robots and schedules use their indices. */
export const roomKeys: readonly string[] = [
  'RVC.ROOM.LIVING_ROOM',
  'RVC.ROOM.KITCHEN',
  'RVC.ROOM.HALL',
  'RVC.ROOM.BEDROOM',
  'RVC.ROOM.CHILDREN',
  'RVC.ROOM.STUDY',
  'RVC.ROOM.BATHROOM',
];

/** The indices of the rooms in a value such as "0,2". Empty for "all", which is the whole home. */
export const placesOf = (rooms = ''): number[] => (rooms.match(/\d+/g) ?? []).map(Number);

export const roomsText = (rooms: readonly number[] = []): string =>
  [...rooms]
    .sort((a, b) => a - b)
    .flatMap((place) => (roomKeys[place] ? [translate(roomKeys[place])] : []))
    .join(', ');
