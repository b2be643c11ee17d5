/*
 * Shows a note about the open door as long as isDoorOpen holds for the appliance.
 */
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { Note } from '../../../components/Note';
import { isDoorOpen } from '../model/isDoorOpen';

export const OpenDoorNote = () =>
  useFromAppliance(isDoorOpen) && <Note title="REF.HEADER.DOOR_OPEN" description="REF.HEADER.DOOR_OPEN_DESCRIPTION" />;
