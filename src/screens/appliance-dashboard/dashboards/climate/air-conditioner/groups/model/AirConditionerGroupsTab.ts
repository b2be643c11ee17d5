/*
 * Defines the hub's tabs, and the tests that tell which one is selected.
 */
import { members } from '@/appliances/model/phases/members';

/** The hub's tabs, in their order. */
export const AirConditionerGroupsTab = members('AIR_CONDITIONER', 'GROUPS');
export type AirConditionerGroupsTab = keyof typeof AirConditionerGroupsTab;

/**
 * The position in this list is the route parameter `tabView`, so another order would change which
 * tab a passed number opens.
 */
export const HUB_TABS = Object.values(AirConditionerGroupsTab);

export const isAirConditionersTab = (key: string) => key === AirConditionerGroupsTab.AIR_CONDITIONER;
export const isGroupsTab = (key: string) => key === AirConditionerGroupsTab.GROUPS;
