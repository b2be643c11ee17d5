/*
 * Picks the pages of an air conditioner tutorial by its type and hands them to FeatureTutorial.
 * Two types bring step tables of their own; the others get a single page whose picture and texts
 * are looked up by the type's name.
 */
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { FeatureTutorial, type HostedTutorialProps } from '@/screens/content/tutorials/components/FeatureTutorial';
import { smartEnergyPagesOf } from '@/screens/content/tutorials/model/smartEnergyPages';
import { pictureAsset, type StepTable } from '@/screens/content/tutorials/model/stepAssets';
import { configSlice } from '@/services/configuration/state/configSlice';
import { groupScheduleModalData } from '../air-conditioner/groups/model/groupScheduleModalData';
import type { AcTutorialsType } from './AcTutorialsType';

const onePage =
  (name: string): StepTable =>
  (assets) => [
    {
      ...pictureAsset(assets, `TUTORIALS.AC.${name}`),
      title: translate(`TUTORIAL.AC.${name}_TITLE`),
      description: translate(`TUTORIAL.AC.${name}_DESCRIPTION`),
    },
  ];

/** The tutorials of the air conditioner's pages. Each is shown once. */
export function ACTutorials({ type, ...dialog }: HostedTutorialProps & { type: AcTutorialsType }) {
  const providers = useAppSelector((state) => configSlice.selectors.getSmartSolar(state)?.providers);
  const ownPages: Partial<Record<AcTutorialsType, StepTable>> = {
    smart_solar: smartEnergyPagesOf(providers),
    group_schedule: groupScheduleModalData,
  };
  // The upper-cased type becomes part of the keys: 'dashboard' yields TUTORIALS.AC.DASHBOARD for
  // the picture and TUTORIAL.AC.DASHBOARD_TITLE for the title. A new type needs such entries or a
  // row in ownPages.
  const pages = ownPages[type] ?? onePage(type.toUpperCase());
  return <FeatureTutorial {...dialog} tutorialKey={`AC_${type}`} pages={pages} />;
}
