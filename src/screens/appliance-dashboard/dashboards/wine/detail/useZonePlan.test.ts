/*
 * Checks which zone is suggested for a new wine in a cellar with two zones. Each case fills a real
 * store with one connected cellar whose reported parameters give the two zones' programs and
 * temperatures, and then runs the hook once against it. The expected text key is derived from the
 * expected zone, so a case also fails if the zone is right but its reason isn't.
 */
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { wineCellars } from '@/appliances/catalogue/families/wineCellars';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { draftOf } from './model/bottleDraft';
import { useZonePlan } from './useZonePlan';

const reported = (parNewVal: string) => ({ parNewVal, lastUpdate: '2026-03-09T10:00:00.000Z' });
const [RED, WHITE, SPARKLING] = ['1', '2', '3'];

// A row holds the upper zone, the lower zone, the wine's type, the expected zone and whether it
// has to be set. In the first two rows one zone already has the wine's program, so isNews is
// false. In the third both are red at 16 and 14, so the white wine gets the lower one, which must
// be set.
test.each([
  [[WHITE, '9'], [RED, '16'], 'WHITE', 1, false],
  [[RED, '13'], [SPARKLING, '5'], 'SPARKLING', 2, false],
  [[RED, '16'], [RED, '14'], 'WHITE', 2, true],
] as const)(
  'with the zones at %j and %j, a new wine that is %s goes to zone %s',
  (upper, lower, type, zone, isNews) => {
    const { storeAppliances, storeApplianceCommands, setActiveApplianceId } = appliancesSlice.actions;
    const store = createKuvStore();
    store.register([{ name: 'test', slices: [appliancesSlice, configSlice, utilsSlice] }]);
    // The upper zone's values go to prCode and tempSel, the lower zone's to the parameters ending
    // in Z2.
    const [[prCode, tempSel], [prCodeZ2, tempSelZ2]] = [upper.map(reported), lower.map(reported)];
    const lastShadow = { parameters: { prCode, tempSel, prCodeZ2, tempSelZ2 } };
    store.dispatch(
      storeAppliances([{ macAddress: 'cellar', applianceTypeName: 'WC', connectivity: 'wifi', lastShadow }]),
    );
    store.dispatch(storeApplianceCommands({ applianceId: 'cellar', commands: commandsOf(wineCellars.kivra50) }));
    store.dispatch(setActiveApplianceId('cellar'));
    const suggestionText = `WC.ADD_BOTTLE.SUGGEST_${zone === 1 ? 'UPPER' : 'LOWER'}_ZONE`;
    // The true stands for isAdding, without which no climate would be proposed from the type
    // alone. The climate itself isn't compared.
    expect(valueOnce(store, () => useZonePlan(draftOf({ type }), true))).toMatchObject({
      zone,
      isNews,
      reason: suggestionText,
    });
  },
);
