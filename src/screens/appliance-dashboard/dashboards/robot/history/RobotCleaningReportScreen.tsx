import { NavigationService } from '@/app/core/NavigationService';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { readOptions } from '../model/cleaningOptions';
import { RobotCleaningReport } from './RobotCleaningReport';

export function RobotCleaningReportScreen() {
  const { report } = useKuvRoute<'RobotCleaningReport'>().params;
  const { programName, parameters } = report;
  const options = readOptions(parameters);
  return (
    <RobotCleaningReport
      report={report}
      onAgain={() =>
        NavigationService.navigate('RobotProgramDetails', { programName, options, rooms: parameters.rooms })
      }
    />
  );
}
