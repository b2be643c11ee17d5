/*
 * Builds lists of Redux actions that fetch or clear an appliance's help data. Nothing is
 * dispatched here: the caller gets plain actions and has to dispatch them itself.
 */
import type { Action } from '@reduxjs/toolkit';
import type { Appliance } from '@/appliances/model/Appliance';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getVideoTutorialPayload, guideQueryOf, manualCodeOf, type ApplianceModel } from './model/queries';
import { supportSlice } from './state/supportSlice';

/**
 * These actions belong to the support slice. The support and maintenance configuration is
 * requested through `configSlice` instead, and `forgetHelp` leaves it alone.
 */
const { actions } = supportSlice;

interface Wanted {
  appliance: Appliance;
  /**
   * Used for nothing but finding the manual's code.
   */
  model?: ApplianceModel;
  language: string;
  isDemo: boolean;
  /** Overrides the appliance's brand. */
  brand?: string;
  /**
   * Counts as true when left out.
   */
  withManual?: boolean;
}

/** The requests for an appliance's help pages. */
export function helpRequests({ appliance, model, language, isDemo, brand, withManual = true }: Wanted): Action[] {
  // False if the manual isn't wanted, and otherwise whatever code is found. Any falsy value leaves
  // the manual request out, while the other requests still go ahead. In demo mode the maintenance
  // configuration is left out too.
  const code = withManual && manualCodeOf(appliance, model);
  return [
    ...(code ? [actions.retrieveManual({ code })] : []),
    configSlice.actions.retrieveSupport(),
    actions.retrieveVideoTutorial(getVideoTutorialPayload(appliance, language)),
    actions.retrieveSupportCategory(guideQueryOf(appliance, brand)),
    ...(isDemo ? [] : [configSlice.actions.retrieveConfigMaintenance()]),
  ];
}

/** Clears the data that belongs to one appliance. */
export const forgetHelp = (): Action[] => [
  actions.storeManual(undefined),
  actions.storeVideoTutorial(undefined),
  actions.storeSupportGuideHelpCategory(undefined),
];
