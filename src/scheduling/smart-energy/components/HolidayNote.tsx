/*
 * Warns about a holiday that is set on the appliance, in words that depend on the kind of
 * appliance and on the form. Air conditioners and water heaters keep their holidays in different
 * places, so each has a component with its own hooks, and the exported notes pick the component
 * and the text.
 */
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { translate } from '@/app/core/translate';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { isAC } from '@/appliances/model/ApplianceType';
import { useHoliday } from '@/screens/appliance-dashboard/dashboards/climate/air-conditioner/schedules/holiday/useHoliday';
import { holidayStage } from '@/screens/appliance-dashboard/dashboards/climate/air-conditioner/schedules/model/holidayRules';
import { holidayOf } from '@/screens/appliance-dashboard/dashboards/water-heaters/heat-pump/model/holiday';
import { valuesOf } from '@/screens/appliance-dashboard/dashboards/water-heaters/model/heaterPhaseOf';

/**
 * Called as a plain function, not rendered as a component, so it mustn't use hooks.
 */
const note = (text: string) => <InfoBox.Standalone type="warning" description={translate(text)} />;

function OfAirConditioner({ macAddress, text }: { macAddress: string; text: string }) {
  const { holiday } = useHoliday(macAddress);
  // The stage depends on the time, so the present minute makes the note appear or vanish while the
  // form is open.
  const now = usePresentMinute();
  return holiday && holidayStage(holiday, now) !== 'none' && note(text);
}

function OfWaterHeater({ macAddress }: { macAddress: string }) {
  // An appliance without a record counts as having no holiday. The flag is the string '1', so a
  // comparison with a number or a boolean would never match.
  const isSet = useFromAppliance((heater) => !!heater && holidayOf(valuesOf(heater)).holiday === '1', macAddress);
  return isSet && note('SMART_ENERGY.HOLIDAY.ENDED_BY_START');
}

/** For forms that let an appliance start by itself: what becomes of its holiday, if one is set. */
export const HolidayNote = ({ macAddress, applianceTypeName }: ApplianceRecord) =>
  isAC(applianceTypeName) ? (
    <OfAirConditioner macAddress={macAddress} text="SMART_ENERGY.HOLIDAY.DOESNT_STOP_PLANS" />
  ) : (
    <OfWaterHeater macAddress={macAddress} />
  );

/** For an air conditioner's schedules, which wait until its holiday is over. */
export const PausedSchedulesNote = ({ appliance }: { appliance: ApplianceRecord }) => (
  <OfAirConditioner macAddress={appliance.macAddress} text="SMART_ENERGY.HOLIDAY.PAUSES_SCHEDULES" />
);
