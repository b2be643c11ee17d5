import type { AppState } from '@/app/core/AppState';
import type { AppDispatch } from '@/app/core/storeHandle';
import type { Appliance } from '@/appliances/model/Appliance';
import type { NoticeSetting } from '../notifications/model/noticeSettings';
import type { SettingRow } from './SettingRow';

export interface SettingsFacts {
  /** Of the appliance, the group or the accessory. */
  id: string;
  /** None for a group or an accessory. */
  appliance: Omit<Appliance, 'lastShadow'> | undefined;
  isDemoMode: boolean;
  dispatch: AppDispatch;
}

/** What a type adds to the settings that every appliance has. */
export interface FamilySettings<Own extends object = object> {
  /** What the family reads of the store beside the facts: a flat record of values. */
  select?(state: AppState, id: string): Own;
  rows?(facts: SettingsFacts & Own): readonly (SettingRow | false)[];
  /** What it can tell about, beside warnings. */
  notices?: readonly NoticeSetting[];
  /** Its programs are stopped, scheduled and kept after a question, which the person may turn off. */
  hasOperationQuestions?: boolean;
  /** Takes the place of the general entry for notifications. */
  hasOwnNotificationsRow?: boolean;
}
