/*
 * Assigns maintenance sections to each climate type, all with the inDays options and a help
 * tutorial.
 */
import { CareAir, CareBrush, CareFilter } from '@/generated/icons/care';
import { TutorialParamsApplianceHelp as help } from '@/notifications/model/TutorialParamsApplianceHelp';
import { care, inDays } from '@/screens/support/maintenance/model/care';
import type { SectionsByType } from '@/screens/support/maintenance/model/MaintenanceSection';

/**
 * Shared by AC, VE and AP, so a change here reaches all three. AS has a section of its own
 * instead.
 */
const airFilter = care('filterCleaning', 'AIR_FILTER', CareFilter, { ...inDays, tutorial: help.FILTER_CLEANING });

export const upkeep: SectionsByType = {
  AC: [airFilter],
  VE: [airFilter],
  AS: [care('coilCleaning', 'VENTS', CareBrush, { ...inDays, tutorial: help.FILTER_CLEANING })],
  AP: [airFilter, care('mainFilter', 'MAIN_FILTER', CareAir, { ...inDays, tutorial: help.FILTER_REPLACE })],
};
