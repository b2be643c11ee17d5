import { expect, test, vi } from 'vitest';
import { NavigationService } from '@/app/core/NavigationService';
import { navigateToGuidedCooking } from './navigateToGuidedCooking';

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
