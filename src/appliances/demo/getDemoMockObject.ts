import { fabricNames as fabric } from './programAdvice';

const dirtyLevel = ['1', '2', '3'];
const washing = { fabric, clothColor: ['WHITE', 'LIGHT', 'DARK'], dirtyLevel };

/** By type, what a person is asked before a program is suggested. */
const choices: Record<string, Record<string, string[]> | undefined> = {
  WD: { ...washing, dryLevel: ['0', '1', '3', '4'] },
  DW: { dishes: ['PLATES', 'GLASS', 'POTS', 'PLASTIC'], dirtyLevel, load: ['FULL', 'HALF'] },
};

const answers = {
  GUIDED_WASHING_CLUSTER: (type: string) => choices[type] ?? washing,
  GUIDED_DRYING_CLUSTER: () => ({ fabric, dryLevel: ['1', '2', '3', '4'] }),
};

/** The questions of guided washing and drying in the demo. All brands and series are asked alike. */
export const getDemoMockObject = (kind: keyof typeof answers, type: string) => ({ payload: answers[kind](type) });
