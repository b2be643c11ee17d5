import type { PayloadAction } from '@reduxjs/toolkit';

/** The cycle that a person has saved on an appliance, and their current changes to it. */
interface StarCycle {
  params?: unknown;
  updated?: unknown;
}

export interface StarCycleState {
  activeApplianceId: string | null;
  /** By MAC address. */
  starCycles: Record<string, StarCycle | undefined>;
}

function change(state: StarCycleState, changes: StarCycle) {
  const id = state.activeApplianceId;
  if (id !== null) state.starCycles[id] = { ...state.starCycles[id], ...changes };
}

const ofActive = ({ activeApplianceId, starCycles }: StarCycleState) => starCycles[activeApplianceId ?? ''];

/** The part of the appliances slice that is about the star cycle of the appliance whose dashboard is open. */
export const starCycleCases = {
  setStarCycleParams: (state: StarCycleState, { payload }: PayloadAction<unknown>) =>
    change(state, { params: payload }),
  /** Stores the edited values locally; nothing is sent to the appliance. */
  updateStarCycle: (state: StarCycleState, { payload }: PayloadAction<unknown>) => change(state, { updated: payload }),
};

export const starCycleSelectors = {
  getStarCycleParams: (state: StarCycleState) => ofActive(state)?.params,
  getUpdatedStarCycle: (state: StarCycleState) => ofActive(state)?.updated,
};
