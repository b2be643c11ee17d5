/*
 * Supplies the pages of the hob's feature tutorials and hands the ones for the requested type to
 * the shared tutorial dialog.
 */
import { translate } from '@/app/core/translate';
import { FeatureTutorial, type HostedTutorialProps } from '@/screens/content/tutorials/components/FeatureTutorial';
import { numbered, pictureAsset, type StepTable } from '@/screens/content/tutorials/model/stepAssets';

/**
 * The values also index pages and become part of tutorialKey, for example HOB_dashboard_tutorial.
 */
export const TutorialsType = { PROGRAMS: 'programs_list', DASHBOARD: 'dashboard', U_CREATE: 'u_create' } as const;
export type TutorialsType = (typeof TutorialsType)[keyof typeof TutorialsType];

/**
 * For DASHBOARD and n = 1 this joins picture TUTORIALS.HOB.DASHBOARD.STEP_01 with text
 * IH.TUTORIAL_DASHBOARD.STEP_1. The fixed 0 suits step numbers up to 9.
 */
const steps =
  (count: number, pictures: string, texts: string): StepTable =>
  (assets) =>
    numbered(count, (n) => ({
      ...pictureAsset(assets, `TUTORIALS.HOB.${pictures}.STEP_0${n}`),
      description: translate(`IH.TUTORIAL_${texts}.STEP_${n}`),
    }));

const stepsDataDashboard = steps(2, 'DASHBOARD', 'DASHBOARD');
const stepsDataProgramsList = steps(1, 'PROGRAMS_LIST', 'LIST_PROGRAMS');
const stepsDataUCreateRecipes = steps(1, 'U_CREATE_RECIPES', 'U_CREATE_RECIPES');

/**
 * The Record type makes a missing tutorial type a compile error.
 */
const pages: Record<TutorialsType, StepTable> = {
  dashboard: stepsDataDashboard,
  programs_list: stepsDataProgramsList,
  u_create: stepsDataUCreateRecipes,
};

export const HOBTutorials = ({ type, ...dialog }: HostedTutorialProps & { type: TutorialsType }) => (
  <FeatureTutorial {...dialog} tutorialKey={`HOB_${type}_tutorial`} pages={pages[type]} />
);
