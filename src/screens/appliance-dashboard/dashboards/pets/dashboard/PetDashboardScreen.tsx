/*
 * Shows the pets' overview inside the tabs, or leads into the frame with the tabs if it is opened
 * elsewhere. The list of pets decides what is at the top: cards, or an invitation to add the first
 * pet. Below come a reminder for an incomplete profile, the tasks, articles and promotions, which
 * don't get the list from here.
 */
import { use } from 'react';
import { InTabContext } from '@/_shared/design-system/components/page/InTabContext';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { WidgetTypeName } from '@/app/frame/widgets/model/widgetCatalogue';
import { PetCampaignScreen } from '@/screens/content/campaigns/model/campaignEnums';
import { IntoFrameScreen } from '../../../frame/IntoFrameScreen';
import { AlertWithStatus } from '../components/AlertWithStatus';
import { EmptyStateDashboardNoPet } from '../components/EmptyStateDashboardNoPet';
import { openPet } from '../components/openPet';
import { usePetList } from '../components/usePetList';
import { getCompletionTagProps, getNotCompletedPet } from '../model/completion';
import { PromoBanners } from '../promotions/PromoBanners';
import { ComingTasks } from './components/ComingTasks';
import { DiscoverSection } from './components/DiscoverSection';
import { PetCards } from './components/PetCards';
import { PetDashboardHeader } from './components/PetDashboardHeader';
import { PetArticles } from './PetArticles';

/**
 * Kept apart from the exported screen, so that its hooks run, and the pets are asked for, only
 * within the tabs.
 */
function PetDashboard() {
  const dispatch = useAppDispatch();
  const { pets, status, onRetry } = usePetList();
  // A pet whose profile is incomplete, if there is one. Pressing its alert selects it and opens
  // its profile.
  const lacking = getNotCompletedPet(pets);
  // Loading is kept from the page's frame, which gets undefined instead, so the header and the
  // other sections can show at once. PetCards gets undefined rather than an empty list, and the
  // invitation to add a pet doesn't appear before the answer is known. Any other status goes to
  // the frame together with onRetry.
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

/**
 * Defined outside the component, so each render passes the same object.
 */
const petFrame = { activeWidgetId: WidgetTypeName.PET };

/** The pets' first tab. If it's opened from outside, the frame with the tabs is opened first. */
export const PetDashboardScreen = () => (use(InTabContext) ? <PetDashboard /> : <IntoFrameScreen subject={petFrame} />);
