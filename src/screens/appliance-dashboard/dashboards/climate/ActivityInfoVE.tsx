/*
 * Derives the line from the connection alone: ready if online, else no activity. Nothing that the
 * appliance reports is considered.
 */
import { ActivityLine } from '@/screens/home/cards/ActivityLine';
import { says } from '@/screens/home/cards/model/Activity';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';

export const ActivityInfoVE = ({ online }: CardLineProps) => (
  <ActivityLine {...says(online ? 'GLOBALS.APPLIANCE_STATUS.READY' : 'MY_APPLIANCES.DASHBOARD.NO_ACTIVITY')} />
);
