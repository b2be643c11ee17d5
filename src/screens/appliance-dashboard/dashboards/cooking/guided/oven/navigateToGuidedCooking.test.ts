/*
 * Checks on which page guided cooking begins, first by calling the choice of the route with fixed
 * facts, then by opening it for an oven in a simulated cloud. `NavigationService.navigate` is
 * replaced by a spy in both tests, so they look at the requested route and its parameters and not
 * at a page.
 */
import { expect, test, vi } from 'vitest';
import { withCloud } from '../../../../../../../cloud/test/withCloud';
import { NavigationService } from '@/app/core/NavigationService';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { navigateToGuidedCooking, openGuidedCooking } from './navigateToGuidedCooking';

vi.mock('@/appliances/analytics/events', () => ({ mixpanelCtaInteraction() {} }));

test.each([
  [true, 2, true, 'GuidedCookingProbeSelection'],
  [true, 2, false, 'ProbeForm'],
  [true, 1, true, 'ProbeForm'],
  [true, 0, false, 'ProbeForm'],
  [false, 2, true, 'ProbeForm'],
  [false, 0, false, 'CookingTechnique'],
])(
  'a steam range (%s) that takes %i probes, entered with one (%s), begins on %s',
  (isBrumafell, probes, probe, route) => {
    // The number of probes becomes three flags of which one is true: 2 sets only
    // `supportsTwoProbes`, 0 only `isWithoutProbe`.
    const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue();
    navigateToGuidedCooking({
      probe,
      isBrumafell,
      isWithoutProbe: probes === 0,
      supportsOnlyOneProbe: probes === 1,
      supportsTwoProbes: probes === 2,
    });
    expect(navigate).toHaveBeenLastCalledWith(route, expect.objectContaining({ probe }));
  },
);

const world = withCloud();

test('an oven is asked for its probe once its programs tell that it takes one, and without a connection at once', async () => {
  const { storeAppliances, setActiveApplianceId } = appliancesSlice.actions;
  const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue();
  // The delay of 500 ms holds for one request, so the opening has to cope with a model dictionary
  // that comes late.
  await world.control('faults', { path: 'retrieve-appliance-model-dictionary', delayMs: 500, times: 1 });
  const oven = world.applianceOf('OV');
  world.store.dispatch(setActiveApplianceId(oven.macAddress));
  await openGuidedCooking();
  expect(navigate).toHaveBeenLastCalledWith('ProbeForm', expect.anything());

  // Without this, the call from the first half would be counted by `toHaveBeenCalledOnce` below.
  navigate.mockClear();
  const macAddress = 'unknown to the cloud';
  world.store.dispatch(storeAppliances([{ ...oven, macAddress, connectivity: 'none' }]));
  world.store.dispatch(setActiveApplianceId(macAddress));
  // Deliberately not awaited: the navigation must be requested before the function first yields,
  // so a wait for programs would fail the next line.
  void openGuidedCooking();
  expect(navigate).toHaveBeenCalledOnce();
});
