import { Bathroom, Bedroom, Desk, Hallway, KidsRoom, Kitchen, LivingRoom } from '@/generated/icons/heatPump';

const icons = {
  BATHROOM: Bathroom,
  BEDROOM: Bedroom,
  HALLWAY: Hallway,
  KIDS_ROOM: KidsRoom,
  KITCHEN: Kitchen,
  LIVING_ROOM: LivingRoom,
  OFFICE: Desk,
};

/** The picture for a room's category. Unknown categories get that of a living room. */
export const roomIcon = (category: string) => icons[category as keyof typeof icons] ?? LivingRoom;
