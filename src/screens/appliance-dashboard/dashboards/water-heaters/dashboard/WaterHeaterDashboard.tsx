/*
 * Puts together the dashboard of one water heater, from its reach notes and hero down to the
 * general rows. The sections mostly get just the MAC address and read the store themselves, so
 * they update on their own. Nothing is drawn until the appliance's record exists.
 */
import { useAppSelector } from '@/app/core/hooks';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { MoreRows } from '../../../components/MoreRows';
import { ProgramsNote } from '../../../components/ProgramsNote';
import { ReachNotes } from '../../../components/ReachNotes';
import { DashboardContainer } from '../../../frame/components/DashboardContainer';
import type { DashboardBodyProps } from '../../../model/dashboardBodies';
import { SavedSchedule } from '../schedules/SavedSchedule';
import { Anode } from './Anode';
import { EnergySources } from './EnergySources';
import { HeaterControls } from './HeaterControls';
import { HeaterHero } from './HeaterHero';
import { HolidayNews } from './HolidayNews';
import { ScheduleButton } from './ScheduleButton';
import { WHSmartEnergySection } from './WHSmartEnergySection';

/** Electric and heat-pump water heaters. */
export function WaterHeaterDashboard({ macAddress }: DashboardBodyProps) {
  const heater = useApplianceRecord(macAddress);
  // Just the presence of commands matters here: without them, ProgramsNote is added near the end.
  const hasCommands = useAppSelector((state) => !!appliancesSlice.selectors.getCommandsOf(state, macAddress));
  if (!heater) return null;
  // The key remounts the whole page when another heater is chosen, so local state such as an open
  // energy source sheet doesn't carry over. HolidayNews is limited to type 'HW', the type it also
  // uses to decode the mode.
  return (
    <DashboardContainer key={macAddress}>
      <ReachNotes macAddress={macAddress} />
      <HeaterHero macAddress={macAddress} />
      <HeaterControls heater={heater} />
      <EnergySources macAddress={macAddress} />
      <Anode macAddress={macAddress} />
      {heater.applianceTypeName === 'HW' && <HolidayNews macAddress={macAddress} />}
      <ScheduleButton macAddress={macAddress} />
      <SavedSchedule />
      <WHSmartEnergySection macAddress={macAddress} />
      {!hasCommands && <ProgramsNote macAddress={macAddress} />}
      <MoreRows appliance={heater} hasPrograms={false} />
    </DashboardContainer>
  );
}
