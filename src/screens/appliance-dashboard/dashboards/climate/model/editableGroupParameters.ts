import { members } from '@/appliances/model/phases/members';

/** The settings that can be changed for all members of a group at once. */
export const MainEditableGroupParameters = members('TEMPERATURE', 'FAN_SPEED', 'PRECISE_DEHUMIDIFICATION');
export const AdditionalEditableGroupParameters = members('SILENT_MODE', 'RAPID_MODE');
