/*
 * Builds the pages about programs from a name and a number of steps. Texts are translated when a
 * table is called, not when the module loads.
 */
import { translate } from '@/app/core/translate';
import { numbered, pictureAsset, type StepTable } from '@/screens/content/tutorials/model/stepAssets';
import type { Assets } from '@/services/configuration/model/Configuration';

/**
 * The picture's key has a fixed 0 before the number and the text keys don't: STEP_02 goes with
 * STEP_2_TITLE.
 */
const pagesOf =
  (name: string, count: number): StepTable =>
  (assets) =>
    numbered(count, (n) => ({
      ...pictureAsset(assets, `TUTORIALS.WASH.${name}.STEP_0${n}`),
      title: translate(`TUTORIAL.WASH.${name}.STEP_${n}_TITLE`),
      description: translate(`TUTORIAL.WASH.${name}.STEP_${n}_DESCRIPTION`),
    }));

export const stepsDataFavoriteCycle = pagesOf('FAVORITE', 1);
export const stepsDataStarCycle = pagesOf('STAR_CYCLE', 2);
export const stepsDataVirtualWardrobe = pagesOf('WARDROBE', 2);

const own = new Map<string | undefined, string>([
  ['DW', 'DISH_PROGRAMS'],
  ['TD', 'DRY_PROGRAMS'],
]);

/**
 * A type that isn't in the map gets PROGRAMS, and the favourites page follows.
 */
export const stepsDataProgramsList = (assets: Assets | undefined, applianceType?: string) => [
  ...pagesOf(own.get(applianceType) ?? 'PROGRAMS', 1)(assets),
  ...stepsDataFavoriteCycle(assets),
];
