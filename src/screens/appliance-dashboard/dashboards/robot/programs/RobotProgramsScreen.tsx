/*
 * Lists the active robot's programs as cards and marks the running one. A press opens the details
 * with nothing but the program's name, so that page begins with the robot's own settings. A note
 * appears if there are no programs. On top of this, a tutorial is shown while the page has the
 * focus and the user hasn't seen it yet.
 */
import { useIsFocused } from '@react-navigation/native';
import { ProgramCard } from '@/_shared/blocks/program-cards/ProgramCard';
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useTutorials } from '@/app/frame/tutorials/useTutorials';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { ApplianceTutorialSwitch } from '@/screens/content/tutorials/components/ApplianceTutorialSwitch';
import { mayShowTutorials } from '@/screens/content/tutorials/state/mayShowTutorials';
import { ProgramsNote } from '../../../components/ProgramsNote';
import { useRobotPrograms } from './useRobotPrograms';

/** The active robot's programs. */
export function RobotProgramsScreen() {
  const macAddress = useMacAddress();
  const { programs, running } = useRobotPrograms();
  // A page in a stack stays mounted beneath the one opened from it. Without this check the
  // tutorial could still be visible after the user has moved on.
  const isFocused = useIsFocused();
  const mayShowTips = useAppSelector(mayShowTutorials);
  const { isTutorialAlreadySeenByUser, completeTutorial } = useTutorials();
  // An empty list doesn't count as new, so the tutorial waits until there are programs to explain.
  const isNew = programs.length > 0 && mayShowTips && !isTutorialAlreadySeenByUser(TutorialTypeKeys.RobotPrograms);
  // A program without `prStr` uses its name as the key of its title.
  return (
    <>
      <PageFrame title={translate('APPLIANCE_DASHBOARD.PROGRAMS')}>
        {programs.length === 0 && <ProgramsNote macAddress={macAddress} />}
        <Box gap={12}>
          {programs.map(([programName, program]) => (
            <ProgramCard
              key={programName}
              title={translate(program.prStr ?? programName)}
              description={translate((program.description as string | undefined) ?? '')}
              isRunning={programName === running}
              onPress={() => NavigationService.navigate('RobotProgramDetails', { programName })}
              testID={`open-${programName}`}
            />
          ))}
        </Box>
      </PageFrame>
      <ApplianceTutorialSwitch
        applianceType="RVC"
        visible={isFocused && isNew}
        onDone={() => void completeTutorial(TutorialTypeKeys.RobotPrograms)}
      />
    </>
  );
}
