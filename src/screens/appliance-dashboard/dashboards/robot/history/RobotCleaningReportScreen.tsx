/*
 * Takes the report from the route and chooses its button. A cleaning that can be repeated opens
 * its program with the same options and rooms, and any other leads to the program list.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { repeatOf } from './model/reportFacts';
import { RobotCleaningReport } from './RobotCleaningReport';

export function RobotCleaningReportScreen() {
  const { report } = useKuvRoute<'RobotCleaningReport'>().params;
  // Undefined without a program name or rooms.
  const again = repeatOf(report);
  const button = again
    ? {
        label: translate('RVC.REPORT.AGAIN'),
        onPress: () => NavigationService.navigate('RobotProgramDetails', again),
        testID: 'clean-again',
      }
    : {
        label: translate('GLOBALS.GENERAL.GO_TO_PROGRAMS'),
        onPress: () => NavigationService.navigate('ProgramsList'),
      };
  return <RobotCleaningReport report={report} button={button} />;
}
