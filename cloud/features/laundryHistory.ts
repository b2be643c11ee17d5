import { isWashing } from '@/appliances/model/ApplianceType';
import { unitOfProgram } from '@/appliances/model/laundryUnits';
import type { Feature } from '../Feature';
import { pastStart } from '../homes/pastStart';

/** Indexes of an appliance's programs, the most recently used first. */
const USED = [1, 0, 2];

/** Gives washers and dryers of the sample homes some recent programs. */
export const feature: Feature = () => ({
  furnishAppliance(appliance, { isLivedIn }) {
    if (!isLivedIn || !isWashing(appliance.record.applianceTypeName) || appliance.history.length > 0) return;
    const names = Object.keys(appliance.commands.startProgram ?? {});
    const units = ['WM', 'TD'].map((unit) => names.filter((name) => unitOfProgram(name) === unit));
    for (const [turn, place] of USED.entries())
      for (const own of units) if (own[place]) appliance.history.push(pastStart(appliance, own[place], 1 + 2 * turn));
  },
});
