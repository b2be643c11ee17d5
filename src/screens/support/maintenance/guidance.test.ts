/*
 * Checks where the maintenance screens lead for guidance: the rows for cleaning an oven, compared
 * by their parameters, and the screen that opens for the help on a filter. Navigation is replaced
 * by a spy, so the calls are compared and nothing opens.
 */
import { expect, test, vi } from 'vitest';
import { NavigationService } from '@/app/core/NavigationService';
import { CookingSeriesVersion, CVCSeries } from '@/appliances/model/series';
import { cleaningProgramData } from './model/cleaningProgramData';
import { ovenCleaningRows } from './model/ovenCleaningRows';
import { navigateToDiscoverOrApplianceHelp } from './navigateToDiscoverOrApplianceHelp';

const { catalyticsPannelData, descalingData, sanificationData, genericCleaingProgram } = cleaningProgramData;
const { QEM } = CookingSeriesVersion;

// The second entry holds the rows expected beyond the general ones. Series "basic" with "pyro"
// gets none even with descaling, "cata" adds the catalytic panels, and QEM with descaling adds two
// rows in this order.
test.each([
  [{ cleaningType: 'pyro', series: 'basic', hasDescaling: true }, []],
  [{ cleaningType: 'cata', series: QEM, hasDescaling: false }, [catalyticsPannelData]],
  [{ series: QEM, hasDescaling: true }, [descalingData, sanificationData]],
])('the ways to clean the oven %j', (oven, special) => {
  // The single program STEAM makes the first row, with texts derived from its name; the remaining
  // rows are the cleaning by hand.
  const [program, ...byHand] = ovenCleaningRows({ ...oven, programs: [['STEAM']] }).map(({ params }) => params);
  expect(program).toEqual({ data: ['STEAM'], dataTitle: 'STEAM', dataDescription: 'STEAM_DESCRIPTION' });
  // The general rows come first. Cutting them off leaves exactly the special ones, so a surplus
  // row would fail too.
  expect(byHand.slice(genericCleaingProgram.length)).toEqual(special.map((data) => ({ data, genericPrograms: true })));
});

// The last entry lists the expected navigations. TX2 and TR7 have hint lists of their own, while
// TX8 falls back to the general help. The series counts for CVC alone: DW with TX2 gets the
// general help with the filter's name, and without a filter it opens nothing.
test.each([
  ['CVC', CVCSeries.TX2, 'motor', [['HintsList', { hintId: 'CVC_TX2_MAINTENANCE_FILTERS', applianceType: 'CVC' }]]],
  ['CVC', CVCSeries.TR7, undefined, [['HintsList', { hintId: 'CVC_TR7_FILTERS_MAINTENANCE', applianceType: 'CVC' }]]],
  ['CVC', CVCSeries.TX8, undefined, [['ApplianceHelpCvc', {}]]],
  ['DW', CVCSeries.TX2, 'motor', [['ApplianceHelpCvc', { filterCleaningName: 'motor' }]]],
  ['DW', 'q36', undefined, []],
] as const)('the filter help of %s %s for %s', (applianceTypeName, series, filter, opened) => {
  // Spying again on the same method returns the existing spy, so the calls of the previous case
  // have to be cleared.
  const navigate = vi.spyOn(NavigationService, 'navigate').mockReset().mockReturnValue();
  navigateToDiscoverOrApplianceHelp({ applianceTypeName, series }, filter);
  expect(navigate.mock.calls).toEqual(opened);
});
