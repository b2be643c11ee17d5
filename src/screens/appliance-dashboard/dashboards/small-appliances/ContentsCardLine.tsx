import { ActivityLine } from '@/screens/home/cards/ActivityLine';
import { says } from '@/screens/home/cards/model/Activity';

/** These appliances report nothing, so the card shows what the app offers for them. */
const offers = (key: string) => () => <ActivityLine {...says(key)} />;

export const ActivityInfoAF = offers('AF.ADDITIONAL_CONTENT');
export const ActivityInfoCH = offers('CH.ADDITIONAL_CONTENT');
export const ActivityInfoCM = offers('GLOBALS.GENERAL.ADDITIONAL_CONTENT');
export const ActivityInfoHB = offers('HB.ADDITIONAL_CONTENT');
export const ActivityInfoMB = offers('MB.ADDITIONAL_CONTENT');
