/*
 * Lets the user edit and save the sterilisation settings of the current heater. The reported
 * values are read once in raw form and used twice: converted, as the saved state of the form, and
 * unchanged, as what sterilisationCommand falls back on when sterilisation is switched off.
 * SettingsPage gets the rows, the check and the send function, and the command goes out through
 * setHeaterParameters.
 */
import { SettingsPage } from '@/_shared/blocks/settings-page/SettingsPage';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useApplianceRecord, type ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ProgramsNote } from '../../../../components/ProgramsNote';
import { useTemperatureRange } from '../../../heat-pumps/schedules/useTemperatureRange';
import { isR9 } from '../../model/heaterModels';
import { valuesOf } from '../../model/heaterPhaseOf';
import {
  sterilisationCommand,
  sterilisationOf,
  sterilisationProblem,
  sterilisationSections,
} from '../model/sterilisation';
import { setHeaterParameters } from '../setHeaterParameters';

/**
 * In minutes. Models that isR9 recognises can only be set to full hours here, others to quarters
 * of an hour.
 */
const minuteSteps = { usual: 15, fullHours: 60 };

function SterilisationOf({ heater }: { heater: ApplianceRecord }) {
  const dispatch = useAppDispatch();
  const range = useTemperatureRange('sterilizationTempSel');
  // The command's definition comes from these programs. Until they are there, problemOf gives the
  // same problem for all values, and the note is shown on the page.
  const hasPrograms = useAppSelector((state) => !!appliancesSlice.selectors.getCommandsOf(state, heater.macAddress));
  // Kept as the heater wrote them: a time of "7:0" goes back as "7:0" when sterilisation is
  // switched off, and not as the form's "07:00".
  const reported = useFromAppliance((appliance) => {
    const { sterilizationStatus, sterilizationInterval, sterilizationTime, sterilizationTempSel } = valuesOf(appliance);
    return { sterilizationStatus, sterilizationInterval, sterilizationTime, sterilizationTempSel };
  }, heater.macAddress);
  return (
    <SettingsPage
      title={translate('HPWH.OPTION_SETTINGS.STERILIZE_OPTION_TITLE')}
      sections={sterilisationSections(range, isR9(heater) ? minuteSteps.fullHours : minuteSteps.usual)}
      saved={sterilisationOf(reported)}
      problemOf={(values) => (hasPrograms ? sterilisationProblem(values) : 'APPLIANCE_DASHBOARD.NO_PROGRAMS_TITLE')}
      send={(values) => dispatch(setHeaterParameters(heater.macAddress, sterilisationCommand(values, reported)))}
    >
      {!hasPrograms && <ProgramsNote macAddress={heater.macAddress} />}
      <PagePicture name="heater-sterilisation" />
    </SettingsPage>
  );
}

/** The settings for heating the water regularly to kill bacteria. */
export function SterilizeScreen() {
  const heater = useApplianceRecord();
  // The key makes React mount the page anew for another heater, so that changes not yet saved for
  // one can't be sent to the other.
  return heater && <SterilisationOf key={heater.macAddress} heater={heater} />;
}
