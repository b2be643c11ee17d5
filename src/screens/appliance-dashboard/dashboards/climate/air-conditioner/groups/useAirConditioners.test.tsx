/*
 * Draws the group's members and the units to choose from with the same store, then compares the
 * numbers in their titles.
 */
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { GroupMembers } from './dashboard/GroupMembers';
import { UnitChoices } from './editor/UnitChoices';

const { setActiveApplianceId, storeAppliances, storeAppliancesGroup } = appliancesSlice.actions;

test('a unit without a name has the same number among a group’s members and among those to choose from', () => {
  const [first, second, third] = ['a', 'b', 'c'].map(
    (macAddress) => ({ macAddress, applianceTypeName: 'AC' }) as const,
  );
  const store = createKuvStore();
  // The epics are left out, so the actions below don't set off any side effects from them.
  store.register(subsystems.map(({ epics: _, ...subsystem }) => subsystem));
  store.dispatch(storeAppliances([first!, second!, third!]));
  store.dispatch(storeAppliancesGroup([{ id: 'upstairs', name: 'Upstairs', appliances: ['b'] }]));
  store.dispatch(setActiveApplianceId('upstairs'));

  // Numbering within this list alone would give 1 and 2. The expected 3 shows that the position
  // among all units counts.
  const others = <UnitChoices units={[first!, third!]} chosen={[]} onChange={() => {}} />;
  // Matches a single digit at the end of a text between tags, after a space.
  const numbers = [<GroupMembers key="members" />, others].map((page) =>
    drawOnce(store, page).match(/(?<=>[^<]* )\d(?=<)/g),
  );
  expect(numbers).toEqual([['2'], ['1', '3']]);
});
