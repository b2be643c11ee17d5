/*
 * Picks the tutorial for a feature of the program list and hands it to the shared dialog. The
 * requested type decides the pages, the tutorial's key and, for the star cycle, what completing it
 * does. The appliance's type and the energy providers are read from the store, because some of the
 * pages depend on them.
 */
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes, MixpanelWowFeatures } from '@/app/frame/analytics/model/vocabulary';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { FeatureTutorial, type HostedTutorialProps } from '@/screens/content/tutorials/components/FeatureTutorial';
import { smartEnergyPagesOf } from '@/screens/content/tutorials/model/smartEnergyPages';
import { type StepTable } from '@/screens/content/tutorials/model/stepAssets';
import { configSlice } from '@/services/configuration/state/configSlice';
import {
  stepsDataFavoriteCycle,
  stepsDataProgramsList,
  stepsDataStarCycle,
  stepsDataVirtualWardrobe,
} from './programListPages';
import { ProgramListTutorialsType } from './ProgramListTutorialsType';

function openStarCycle() {
  mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.ACCESS_WOW_FEATURE, wowFeature: MixpanelWowFeatures.STAR_CYCLE });
  NavigationService.navigate('GuidedStarCycle');
}

/** The tutorials for the list of programs and the features that it links to. Dishwashers have their own. */
export function WASHTutorials(props: HostedTutorialProps & { type?: ProgramListTutorialsType }) {
  // The type is taken out here, so the rest can be passed on to the dialog unchanged.
  const { type = ProgramListTutorialsType.VIRTUAL_WARDROBE, ...dialog } = props;
  const applianceType = useFromAppliance((appliance) => appliance?.applianceTypeName);
  const providers = useAppSelector((state) => configSlice.selectors.getSmartSolar(state)?.providers);

  // The Record type makes a tutorial without pages a compile error.
  const pages: Record<ProgramListTutorialsType, StepTable> = {
    favorite_cycle: stepsDataFavoriteCycle,
    // Wrapped, because a StepTable is called with the assets only and these pages also need the
    // appliance's type.
    programs_list: (assets) => stepsDataProgramsList(assets, applianceType),
    star_cycle: stepsDataStarCycle,
    smart_solar: smartEnergyPagesOf(providers),
    virtual_wardrobe: stepsDataVirtualWardrobe,
  };
  // For programs_list a dishwasher gets the key DW_programs_list, and a WD gets
  // WASH_programs_list.
  return (
    <FeatureTutorial
      {...dialog}
      tutorialKey={`${applianceType === 'DW' ? 'DW' : 'WASH'}_${type}`}
      pages={pages[type]}
      {...(type === ProgramListTutorialsType.STAR_CYCLE && { completeTutorial: openStarCycle })}
    />
  );
}
