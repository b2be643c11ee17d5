import type { AppState } from '@/app/core/AppState';
import type { AppDispatch } from '@/app/core/storeHandle';
import type { Appliance } from '@/appliances/model/Appliance';
import type { NoticeSetting } from '../notifications/model/noticeSettings';
import type { OwnUnpairingCard } from '../unpairing/model/unpairingCards';
import type { HeldRow } from './HeldRow';

export interface SettingsFacts {
  /** The id of the appliance, group or accessory. */
  id: string;
  /** Undefined for a group or an accessory. */
  appliance: Omit<Appliance, 'lastShadow'> | undefined;
  isDemoMode: boolean;
  dispatch: AppDispatch;
}

/** What a type adds to the settings that every appliance has. */
export interface FamilySettings<Own extends object = object> {
  /** Selects further values from the store. Return a flat object, as it's compared shallowly. */
  select?(state: AppState, id: string): Own;
  rows?(facts: SettingsFacts & Own): readonly (HeldRow | false)[];
  /** Its types of notifications, besides warnings. */
  notices?: readonly NoticeSetting[];
  /** Shows the switch for the confirmations before stopping, scheduling and saving programs. */
  hasOperationQuestions?: boolean;
  /** The type has its own entry for notifications, so the general one is hidden. */
  hasOwnNotificationsRow?: boolean;
  /** What to know before one is removed from the account, besides what holds for every appliance. */
  unpairingCard?(facts: SettingsFacts & Own): OwnUnpairingCard | undefined;
}
