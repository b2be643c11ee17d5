/*
 * Draws the oven's cleaning list from a store filled by hand and checks whether descaling is on
 * offer. The cases vary the fixed program code of a single start program and the attributes of the
 * appliance model.
 */
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { OvenCleaningPrograms } from './OvenCleaningPrograms';

test.each([
  ['4', {}, false],
  ['49', {}, true],
  ['49', { descaling: '0' }, false],
])('an oven with the program %s and %j is descaled: %s', (fixedValue, attributes, isDescaled) => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice] }]);
  const oven = { macAddress: 'aa', applianceTypeName: 'OV', series: 'qem' } as const;
  // Puts the attributes into the list form of the model: { descaling: '0' } becomes [{ parName:
  // 'descaling', parValue: '0' }].
  const commands = {
    applianceModel: { attributes: Object.entries(attributes).map(([parName, parValue]) => ({ parName, parValue })) },
    startProgram: { COOK: { parameters: { prCode: { fixedValue } } } },
  };
  // The component reads the active appliance, so the oven has to be active and have its commands
  // before the drawing.
  store.dispatch(appliancesSlice.actions.storeAppliances([oven]));
  store.dispatch(appliancesSlice.actions.setActiveApplianceId('aa'));
  store.dispatch(appliancesSlice.actions.storeApplianceCommands({ applianceId: 'aa', commands: commands as never }));
  expect(drawOnce(store, <OvenCleaningPrograms appliance={oven} />).includes('Descaling')).toBe(isDescaled);
});
