import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { Note } from '../../../components/Note';

const DOOR = /^door\d?StatusZ\d$/;

export function OpenDoorNote() {
  const isOpen = useFromAppliance((appliance) =>
    Object.entries(appliance?.lastShadow?.parameters ?? {}).some(
      ([name, value]) => DOOR.test(name) && value?.parNewVal === '1',
    ),
  );
  return isOpen && <Note title="REF.HEADER.DOOR_OPEN" description="REF.HEADER.DOOR_OPEN_DESCRIPTION" />;
}
