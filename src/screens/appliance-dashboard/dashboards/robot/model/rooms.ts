import { translate } from '@/app/core/translate';

/** The rooms that a cleaning can be planned for. Robots and schedules know them by their places. */
export const roomKeys: readonly string[] = [
  'RVC.ROOM.LIVING_ROOM',
  'RVC.ROOM.KITCHEN',
  'RVC.ROOM.HALL',
  'RVC.ROOM.BEDROOM',
  'RVC.ROOM.CHILDREN',
  'RVC.ROOM.STUDY',
  'RVC.ROOM.BATHROOM',
];

/** Of a cleaning whose `rooms` are "0,2". Those of the whole home are "all", and have no places. */
export const placesOf = (rooms = ''): number[] => (rooms.match(/\d+/g) ?? []).map(Number);

export const roomsText = (rooms: readonly number[] = []): string =>
  [...rooms]
    .sort((a, b) => a - b)
    .flatMap((place) => (roomKeys[place] ? [translate(roomKeys[place])] : []))
    .join(', ');
