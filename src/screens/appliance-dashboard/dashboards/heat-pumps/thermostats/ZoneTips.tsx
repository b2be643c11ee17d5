/*
 * Supplies the four pages of the zones tutorial and leaves showing them to `FeatureTutorial`.
 */
import { translate } from '@/app/core/translate';
import { FeatureTutorial, type HostedTutorialProps } from '@/screens/content/tutorials/components/FeatureTutorial';
import { animationAsset, numbered, pictureAsset, type StepTable } from '@/screens/content/tutorials/model/stepAssets';

const ANIMATED = 2;

/**
 * Picture keys have no leading zero, but the others do: page 3 uses STEP_3 and
 * STEP_03_DESCRIPTION. The zero is fixed, so this suits single-digit pages only.
 */
const getAwTutorialData: StepTable = (assets) =>
  numbered(4, (n) => ({
    ...(n === ANIMATED
      ? animationAsset(assets, `ANIMAT.ATW.TUTORIALS.ZONES.STEP_0${n}`)
      : pictureAsset(assets, `TUTORIALS.AW.ZONES.STEP_${n}`)),
    description: translate(`TUTORIALS.AW.ZONES.STEP_0${n}_DESCRIPTION`),
  }));

/** Explains zones, rooms and schedules when a zone is first opened. */
export const ZoneTips = (dialog: HostedTutorialProps) => (
  <FeatureTutorial {...dialog} tutorialKey="AwZonesTutorial" pages={getAwTutorialData} />
);
