/*
 * Builds the content of the enrollment slides: waking an appliance up, activating it, and what to
 * prepare beforehand. The first two turn the steps of a WakeUpSlides record, or general texts,
 * into slides and pass them through inOrder, which adds the id and button by position. The
 * prerequisites have no buttons; their text keys and picture keys are put together from a step
 * number. Pictures of the general slides are looked up in the configured assets, and may be
 * undefined.
 */
import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import { RefrigeratorSeriesVersion } from '@/appliances/model/series';
import type { Assets } from '@/services/configuration/model/Configuration';
import type { WakeUpSlides } from '@/services/model/records/WakeUpSlides';
import { EnrollOption, enumIdViewType } from './enrollmentEnums';

type Buttons = readonly [between: string, last: string];

/**
 * Both texts are the same here, but the slides still differ by id.
 */
const usualButtons: Buttons = ['GLOBALS.GENERAL.DONE_NEXT', 'GLOBALS.GENERAL.DONE_NEXT'];
const activationButtons: Buttons = ['GLOBALS.GENERAL.DONE_NEXT_V2', 'GLOBALS.GENERAL.DONE'];
/**
 * Keys may be undefined so that a missing series version can be looked up too; it then gets
 * usualButtons.
 */
const buttonsOfVersion = new Map<string | undefined, Buttons>([
  [RefrigeratorSeriesVersion.velmora3d3, ['GLOBALS.GENERAL.DONE_NEXT_V2', 'REF.ENROLLMENT.START_SEARCHING']],
  [RefrigeratorSeriesVersion.zizarezedud100, activationButtons],
]);

/**
 * Three slides get CONTINUE, CONTINUE and GOAHEAD; a single one gets GOAHEAD and the last button
 * at once. The id and button are spread last, so they win over fields of the same name in a slide.
 */
const inOrder = <Slide>(slides: readonly Slide[], [between, last]: Buttons) =>
  slides.map((slide, index) => ({
    ...slide,
    ...(index === slides.length - 1
      ? { id: enumIdViewType.GOAHEAD, button: last }
      : { id: enumIdViewType.CONTINUE, button: between }),
  }));

/** A slide for each step of every phase. */
export const wakeUpSlidesOf = ({ phases }: WakeUpSlides, seriesVersion?: string) =>
  inOrder(
    (phases ?? []).flatMap(({ type, steps }) =>
      (steps ?? []).map(({ step_title, step_subtitle, description, image_path, delay }) => ({
        stepTitle: step_title,
        stepDesc: step_subtitle,
        description,
        image: { uri: image_path },
        phaseType: type,
        delay,
      })),
    ),
    buttonsOfVersion.get(seriesVersion) ?? usualButtons,
  );

export const mappedHeaderSlides = ({ title, description }: WakeUpSlides) => ({ title, subtitle: description });

/**
 * Text keys, unlike the result of mappedHeaderSlides, which passes on the texts of the record.
 */
export const getHeader = {
  title: 'ENROLLMENT_COMMON.ACTIVATE_APPLIANCE.TITLE',
  subtitle: 'ENROLLMENT_COMMON.ACTIVATE_APPLIANCE.DESCRIPTION',
};

const defaultActivation = [
  'ENROLLMENT_COMMON.ACTIVATE_APPLIANCE.SLIDE_1_COMMON',
  'ENROLLMENT_COMMON.ACTIVATE_APPLIANCE.SLIDE_2_DEFAULT',
];
/**
 * A missing option isn't in the set and so leads to the general slides.
 */
const withOwnSteps = new Set<string | undefined>([EnrollOption.opt1, EnrollOption.opt2, EnrollOption.opt3]);

/**
 * Positions count from 0 and keys from 1: index 0 gives
 * "ENROLLMENT.COMMON.ACTIVATE_APPLIANCE_SLIDE_1".
 */
export const activationAsset = (index: number) =>
  ['ENROLLMENT', 'COMMON', `ACTIVATE_APPLIANCE_SLIDE_${index + 1}`].join('.');

/** The slides for activating an appliance: its own ones if the pairing gesture has some, else the general ones. */
export function getSlidesContent(enrollOption: string | undefined, assets: Assets | undefined, data?: WakeUpSlides) {
  // Without a record there are no slides at all, not even the general ones.
  if (!data) return [];
  // The first phase stands in if none has the type "wakeup".
  const steps = (data.phases?.find(({ type }) => type === 'wakeup') ?? data.phases?.[0])?.steps ?? [];
  // The option alone decides. With opt1 and a record without steps the list is empty.
  const slides: { description?: string; image?: string }[] = withOwnSteps.has(enrollOption)
    ? steps.map(({ description, image_path }) => ({ description, image: image_path }))
    : defaultActivation.map((description, index) => ({
        description,
        image: getAssetByKey(activationAsset(index), assets)?.assetPath,
      }));
  return inOrder(slides, activationButtons);
}

/**
 * Texts and pictures have separate names because their keys differ in word order. A number added
 * to steps needs two texts and a picture under the matching keys.
 */
const prerequisites = {
  general: { texts: 'PREREQUISITES', pictures: 'PREREQUISITES', steps: [1, 2] },
  wifi: { texts: 'PREREQUISITES_WIFI', pictures: 'WIFI_PREREQUISITES', steps: [1, 2, 3] },
};

/** What to have ready before an appliance is added. */
export function getEnrollmentPrerequisitesData(assets: Assets | undefined, showWifiPrerequisites = false) {
  // For Wi-Fi, step 3 has the title "ENROLLMENT_COMMON.PREREQUISITES_WIFI.STEP_3_TITLE" and the
  // asset "ENROLLMENT.WIFI_PREREQUISITES.SLIDE_3".
  const { texts, pictures, steps } = prerequisites[showWifiPrerequisites ? 'wifi' : 'general'];
  return steps.map((step) => {
    const asset = ['ENROLLMENT', pictures, `SLIDE_${step}`].join('.');
    return {
      title: `ENROLLMENT_COMMON.${texts}.STEP_${step}_TITLE`,
      description: `ENROLLMENT_COMMON.${texts}.STEP_${step}_DESCRIPTION`,
      imagePath: getAssetByKey(asset, assets)?.assetPath,
      asset,
    };
  });
}
