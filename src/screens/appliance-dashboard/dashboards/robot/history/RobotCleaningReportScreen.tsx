import { NavigationService } from '@/app/core/NavigationService';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { readOptions } from '../model/cleaningOptions';
import { RobotCleaningReport } from './RobotCleaningReport';

export function RobotCleaningReportScreen() {
  const { report } = useKuvRoute<'RobotCleaningReport'>().params;
  const { programName, parameters } = report;
  const again = programName && {
    programName,
    options: parameters && readOptions(parameters),
    rooms: parameters?.rooms,
  };
  return (
    <RobotCleaningReport
      report={report}
      onAgain={again ? () => NavigationService.navigate('RobotProgramDetails', again) : undefined}
    />
  );
}
