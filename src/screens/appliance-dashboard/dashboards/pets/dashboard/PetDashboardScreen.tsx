import { use } from 'react';
import { Strip } from '@/_shared/design-system/components/layout/Strip';
import { InTabContext } from '@/_shared/design-system/components/page/InTabContext';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { isoDay } from '@/app/core/dates';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useNow } from '@/app/core/useNow';
import { WidgetTypeName } from '@/app/frame/widgets/model/widgetCatalogue';
import { PetCampaignScreen } from '@/screens/content/campaigns/model/campaignEnums';
import { IntoFrameScreen } from '../../../frame/IntoFrameScreen';
import { AlertWithStatus } from '../components/AlertWithStatus';
import { EmptyStateDashboardNoPet } from '../components/EmptyStateDashboardNoPet';
import { openPet } from '../components/openPet';
import { usePetList } from '../components/usePetList';
import { comingTasks } from '../model/comingTasks';
import { getCompletionTagProps, getNotCompletedPet } from '../model/completion';
import { PromoBanners } from '../promotions/PromoBanners';
import { petsSlice } from '../state/petsSlice';
import { taskDayText } from '../tasks/model/taskList';
import { useTaskList } from '../tasks/useTaskList';
import { DiscoverSection } from './components/DiscoverSection';
import { PetCards } from './components/PetCards';
import { PetDashboardHeader } from './components/PetDashboardHeader';
import { TaskCard } from './components/TaskCard';
import { PetArticles } from './PetArticles';

function ComingTasks() {
  const today = useNow(isoDay);
  const tasks = comingTasks(useTaskList().tasks, today);
  const pets = useAppSelector(petsSlice.selectors.getUserPets);
  // The service's own tasks are there without a pet, too.
  if (pets.length === 0 || tasks.length === 0) return null;
  return (
    <PageSection title={translate('PET.DASHBOARD.COMING_TASKS')}>
      <Strip>
        {tasks.map((task) => (
          <TaskCard
            key={task.id}
            title={task.isDefault ? translate(task.taskName) : task.taskName}
            description={task.isDefault ? translate(task.description ?? '') : task.description}
            pet={pets.find(({ petId }) => task.petIds?.includes(petId))}
            date={taskDayText(task.nextNotificationDate, today)}
            category={task.category}
            onPress={() => NavigationService.navigate('PetTaskDetail', { taskId: task.id })}
          />
        ))}
      </Strip>
    </PageSection>
  );
}

function PetDashboard() {
  const dispatch = useAppDispatch();
  const { pets, status, onRetry } = usePetList();
  const lacking = getNotCompletedPet(pets);
  const isLoading = status === 'loading';
  return (
    <PageFrame status={isLoading ? undefined : status} onRetry={onRetry}>
      <PetDashboardHeader
        totalPets={pets.length}
        hideAddButton={pets.length === 0}
        onAddPet={() => NavigationService.navigate(Screen.AddPet)}
      />
      {isLoading || pets.length > 0 ? <PetCards pets={isLoading ? undefined : pets} /> : <EmptyStateDashboardNoPet />}
      {lacking && (
        <AlertWithStatus
          textTitle={translate('PET.DASHBOARD.COMPLETE_PROFILE', { name: lacking.name })}
          text={translate(getCompletionTagProps(lacking).text)}
          circleProps={getCompletionTagProps(lacking)}
          onPress={() => dispatch(openPet(lacking.petId))}
        />
      )}
      <ComingTasks />
      <PetArticles />
      <DiscoverSection />
      <PromoBanners screen={PetCampaignScreen.PET_DASHBOARD} />
    </PageFrame>
  );
}

const petFrame = { activeWidgetId: WidgetTypeName.PET };

/** The pets' first tab. If it's opened from outside, the frame with the tabs is opened first. */
export const PetDashboardScreen = () => (use(InTabContext) ? <PetDashboard /> : <IntoFrameScreen subject={petFrame} />);
