/*
 * Holds what the hob's guided steps share: texts, header, the record of answers with its order,
 * the selector for the hob, and the progress count.
 */
import { getHob } from '../../../hobs/state/hobFacts';
import type { Hob } from '../../../hobs/model/Hob';
import { GuidedSpecialProgramsHeader } from '../step/GuidedSpecialProgramsHeader';
import type { GuidedFlow } from '../step/GuidedStep';

/**
 * `current` counts from 0; step 4, the doneness question, is marked when it was passed over.
 */
export const hobProgress = (current: number, noMeatDonesses?: boolean) => ({
  steps: 7,
  current,
  skipped: noMeatDonesses ? 4 : undefined,
});

export const hobFlow: GuidedFlow<Hob> = {
  title: 'OV.GUIDED_COOKING.TITLE',
  help: 'GUIDED.HELP.IH',
  Header: GuidedSpecialProgramsHeader,
  record: {
    family: 'IH',
    order: ['foodCategory', 'subCategory', 'cookingMode', 'probe', 'sensorInCoil', 'cookingLevel', 'coilType'],
  },
  select: getHob,
};
