import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { OvenCleaningPrograms } from './OvenCleaningPrograms';

test.each([
  [{}, false],
  [{ steam: '0' }, false],
  [{ steam: '1' }, true],
  [{ steam: '1', descaling: '0' }, false],
])('an oven with %j is descaled: %s', (attributes, isDescaled) => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice] }]);
  const oven = { macAddress: 'aa', applianceTypeName: 'OV', series: 'qem' } as const;
  const commands = {
    applianceModel: { attributes: Object.entries(attributes).map(([parName, parValue]) => ({ parName, parValue })) },
  };
  store.dispatch(appliancesSlice.actions.storeAppliances([oven]));
  store.dispatch(appliancesSlice.actions.setActiveApplianceId('aa'));
  store.dispatch(appliancesSlice.actions.storeApplianceCommands({ applianceId: 'aa', commands: commands as never }));
  expect(drawOnce(store, <OvenCleaningPrograms appliance={oven} />).includes('Descaling')).toBe(isDescaled);
});
