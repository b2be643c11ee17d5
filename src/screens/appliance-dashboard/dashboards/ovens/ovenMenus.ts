/*
 * Defines the menus of ovens and microwaves: the tabs, the action wheel and the sections under
 * "more". An oven's `select` reads its equipment from the state, and the builders then work from
 * those facts together with the general menu facts. The series chooses between two sets of oven
 * tabs, and both take their wheel from `ovenFeatures`. The microwave's menu has a fixed wheel and
 * needs no equipment facts.
 */
import type { AppState } from '@/app/core/AppState';
import { Screen } from '@/app/core/Screen';
import { doneTutorials, isDoneIn } from '@/app/frame/tutorials/doneTutorials';
import { SECTION_ENUM } from '@/appliances/model/SECTION_ENUM';
import { CookingSeriesVersion } from '@/appliances/model/series';
import {
  getIntegratedCameraMacAddress,
  getSupportsOnlyOneProbe,
  getSupportsTwoProbes,
} from '@/appliances/state/applianceFacts';
import { Camera } from '@/generated/icons/signs';
import type { ActionWheelItem } from '../../frame/model/ActionWheelItem';
import { MenuEnum } from '../../frame/model/MenuEnum';
import type { ApplianceMenu, MenuFacts } from '../../menus/model/ApplianceMenu';
import { entry, sectionsOf, statisticsEntry, walkthroughEntry } from '../../menus/model/commonEntries';
import {
  applianceTab,
  discoverTab,
  moreHasDot,
  moreTab,
  recipesTab,
  tab,
  wheelTab,
} from '../../menus/model/commonTabs';
import { openGuidedCooking } from '../cooking/guided/oven/navigateToGuidedCooking';

const APPLIANCE = 'OV.DASHBOARD_MENU.APPLIANCE';

/**
 * The finished tutorials come from `doneTutorials`, not from `state`, so a change there isn't a
 * change of the state.
 */
export const getEquipment = (state: AppState) => ({
  knowsSnapAndCook: isDoneIn(doneTutorials.getDoneTutorials(), 'SnapAndCookWalkthrough'),
  hasProbe: getSupportsOnlyOneProbe(state) || getSupportsTwoProbes(state),
  hasCamera: !!getIntegratedCameraMacAddress(state),
});
type OvenFacts = MenuFacts & ReturnType<typeof getEquipment>;

/**
 * Needs just the series, so it also works with facts that have no equipment.
 */
const isQem = ({ series }: MenuFacts) => series === CookingSeriesVersion.QEM;

/** The oven's special features, for the action wheel or as cards. */
export function ovenFeatures(facts: OvenFacts): ActionWheelItem[] {
  // An oven of the VISION series counts as having a camera even if no camera address is known. The
  // gallery entry in `OvenMenu` is stricter and needs the address.
  const hasCamera = facts.hasCamera || facts.series === CookingSeriesVersion.VISION;
  // The order here is the order of display. Snap and cook leads to its walkthrough until that is
  // done. The camera stays in the list while the oven is offline, but is disabled.
  const all: (ActionWheelItem | false)[] = [
    {
      navigation: Screen.GuidedCookingProbeSelection,
      svg: 'IconCookSpecialFeature',
      title: 'OVEN_MENU.GUIDED_COOKING',
      open: openGuidedCooking,
    },
    isQem(facts) && {
      navigation: facts.knowsSnapAndCook ? 'QemSnapPicture' : 'SnapAndCookWalkthrough',
      svg: Camera,
      title: 'OVEN_MENU.SNAP_AND_COOK',
    },
    isQem(facts) && {
      navigation: Screen.MultilevelCookingScreen,
      svg: 'icon.common.menu',
      title: 'OVEN_MENU.MULTILEVEL',
      param: { isNewSession: true },
    },
    hasCamera && { navigation: 'TolviTaste', svg: 'IconWandSpecialFeature', title: 'OVEN_MENU.RECOGNITION' },
    hasCamera && {
      navigation: Screen.IntegratedWebcam,
      svg: 'IconVisibilityOn',
      title: 'OVEN_MENU.CAMERA',
      disabled: facts.reach === 'OFFLINE',
    },
  ];
  // Drops the features that the oven lacks. A QEM oven without a camera keeps three: guided
  // cooking, snap and cook, and multilevel. A VISION oven keeps guided cooking, recognition and
  // the camera.
  return all.filter((item) => item !== false);
}

/**
 * Serves every series except QEM, not just VISION. If the section for new special features is
 * enabled, the middle tab opens a screen, otherwise the wheel. New hints put a dot on both the
 * help tab and the "more" tab, which can also have one for its own reasons.
 */
export const getVisionTabNavigatorData = (facts: OvenFacts) => [
  applianceTab('IconApplianceOV', APPLIANCE),
  recipesTab(Screen.Recipes),
  facts.search(SECTION_ENUM.ENABLE_NEW_SPECIAL_FEATURES)
    ? tab(MenuEnum.ACTION_BUTTON, 'IconCookSpecialFeature', 'GENERAL.SPECIAL_FEATURE', {
        screen: Screen.SpecialFeatures,
      })
    : wheelTab('IconCookSpecialFeature', ovenFeatures(facts)),
  tab(Screen.Help, 'IconCommonDiscover', 'OV.DASHBOARD_MENU.HELP', {
    screen: Screen.Discover,
    withRedDot: facts.hasNewHints,
  }),
  moreTab(facts, { withRedDot: facts.hasNewHints || moreHasDot(facts) }),
];

/**
 * Here the wheel doesn't depend on an enabled section, and hints are left to the shared discover
 * tab.
 */
const getQemTabNavigatorData = (facts: OvenFacts) => [
  applianceTab('IconApplianceOV', APPLIANCE),
  recipesTab(Screen.Recipes),
  wheelTab('IconCookSpecialFeature', ovenFeatures(facts)),
  discoverTab(facts),
  moreTab(facts),
];

/**
 * The statistics entry is false if the appliance offers contents only. Both menus use this
 * function, so it takes the general facts.
 */
const cookSections = (facts: MenuFacts) =>
  sectionsOf('Cook', facts, { refstatistics: facts.reach !== 'CONTENTS_ONLY' && statisticsEntry('CommonsStatistics') });

const OvenMenu: ApplianceMenu<ReturnType<typeof getEquipment>> = {
  select: getEquipment,
  tabs: (facts) => (isQem(facts) ? getQemTabNavigatorData(facts) : getVisionTabNavigatorData(facts)),
  // The oven's own entries form the first section, before the shared ones. Entries for a missing
  // probe or camera are false.
  more: (facts) => [
    [
      facts.hasProbe && entry('ProbeStatus', 'IconAccessorieProbe', 'OVEN_MENU.PROBES'),
      facts.hasCamera && entry(Screen.AppGallery, Camera, 'OV.DASHBOARD_MENU.GALLERY_CEW'),
      walkthroughEntry('OVWalkthrough'),
    ],
    ...cookSections(facts),
  ],
  itemsToDisableForDemoMode: [Screen.Notifications],
};

/**
 * Has no `select`, since nothing in it depends on equipment.
 */
const MicrowaveMenu: ApplianceMenu = {
  tabs: (facts) => [
    applianceTab('IconApplianceMW', APPLIANCE),
    recipesTab(Screen.Recipes),
    wheelTab('IconCookSpecialFeature', [
      {
        navigation: 'EverydayCookingFoodTypeSelection',
        svg: 'IconCookSpecialFeature',
        title: 'OVEN_MENU.EVERYDAY_COOKING',
      },
      {
        navigation: 'FoodCategorySelectionDefrostByFoodMW',
        svg: 'icon.cool.freezer',
        title: 'OVEN_MENU.DEFROST_BY_FOOD',
      },
    ]),
    discoverTab(facts),
    moreTab(facts),
  ],
  more: cookSections,
  itemsToDisableForDemoMode: [Screen.Notifications],
};

/**
 * The keys are the appliance types.
 */
export const menus = { OV: OvenMenu, MW: MicrowaveMenu };
