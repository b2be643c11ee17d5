const fabric = ['COTTON', 'MIXED', 'SYNTHETIC', 'DELICATE'];

/** What a person is asked before a program is suggested. */
const choices = {
  W: { fabric, dirtyLevel: ['1', '2', '3'], clothColor: ['WHITE', 'LIGHT', 'DARK'] },
  D: { fabric, dryLevel: ['1', '2', '3', '4'] },
  DW: { dishes: ['MIXED', 'GLASS', 'POTS'], dirtyLevel: ['1', '2', '3'] },
};

/** The program that is suggested, whatever was chosen. */
const suggested = {
  W: { prName: 'PROGRAMS.WM_WD.MIXED', temp: 30, spinSpeed: 1000, dirtyLevel: 2 },
  D: { prName: 'PROGRAMS.TD.MIXED', dryLevel: 3 },
  DW: { prName: 'PROGRAMS.DW.AUTO_CARE', functionalId: 2, temp: 60, duration: 135, halfLoad: 0, extraDry: 0 },
};

const answers = {
  GUIDED_WASHING_CLUSTER: choices,
  GUIDED_DRYING_CLUSTER: choices,
  GUIDED_WASHING_SUGGESTED_PROGRAM: suggested,
};

const guides: Record<string, keyof typeof choices | undefined> = { TD: 'D', DW: 'DW' };

/** What guided washing and drying answer in the demo. All brands and series answer alike. */
export const getDemoMockObject = (kind: keyof typeof answers, type: string) => ({
  payload: answers[kind][guides[type] ?? 'W'],
});
