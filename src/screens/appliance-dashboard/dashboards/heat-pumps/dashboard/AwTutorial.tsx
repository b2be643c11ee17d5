import { useIsFocused } from '@react-navigation/native';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { useTutorials } from '@/app/frame/tutorials/useTutorials';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';

const Tips = lazyPart('DashboardTips', async () => (await import('../tutorials/DashboardTips')).DashboardTips);

/** The first tutorial, shown once the heat pump is running. Its code isn't loaded if the person has already seen it. */
export function AwTutorial({ activityRunning }: { activityRunning: boolean }) {
  const isFocused = useIsFocused();
  const isDone = useTutorials().isTutorialAlreadySeenByUser(TutorialTypeKeys.AwDashboardTutorial);
  return !isDone && <Tips isVisible={isFocused && activityRunning} />;
}
