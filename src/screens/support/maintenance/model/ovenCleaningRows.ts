/*
 * Lists the ways to clean an oven as rows of text keys plus walkthrough parameters. Rows for the
 * oven's own programs come first, then the three generic manual ones, then those that depend on
 * its cleaning type or series.
 */
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { CookingSeriesVersion } from '@/appliances/model/series';
import { cleaningProgramData, type CleaningTexts } from './cleaningProgramData';

interface Oven<Entry> {
  /** Its cleaning programs, each with its key first. */
  programs: readonly Entry[];
  cleaningType?: string;
  series?: string;
  hasDescaling: boolean;
}

const { genericCleaingProgram, catalyticsPannelData, descalingData, sanificationData } = cleaningProgramData;

const named = ({ title, description }: CleaningTexts) => ({ dataTitle: title, dataDescription: description });
/**
 * `genericPrograms: true` marks the manual rows; program rows lack it. Without `more`, the params
 * have no `dataTitle` or `dataDescription`.
 */
const byHand = (data: CleaningTexts, more?: ReturnType<typeof named>) => ({
  ...data,
  params: { data, genericPrograms: true, ...more },
});

/**
 * A missing program or any missing link down to `enumValues` gives false.
 */
export const isCleaningProgram = (program: CommandDefinition | undefined) =>
  program?.ancillaryParameters?.programFamily?.enumValues?.includes('cleaning') ?? false;

/** The ways to clean an oven, each with the parameters of its walkthrough. */
export function ovenCleaningRows<Entry extends readonly [string, ...unknown[]]>(oven: Oven<Entry>) {
  const { programs, cleaningType, series, hasDescaling } = oven;
  // The two conditions are independent: a `cata` oven of series QEM with descaling gets three
  // extra rows, one without descaling just the panels.
  const special = [
    ...(cleaningType === 'cata' ? [catalyticsPannelData] : []),
    ...(series === CookingSeriesVersion.QEM && hasDescaling ? [descalingData, sanificationData] : []),
  ];
  return [
    ...programs.map((data) => {
      const [title] = data;
      const description = `${title}_DESCRIPTION`;
      return { title, description, params: { data, ...named({ title, description }) } };
    }),
    ...genericCleaingProgram.map((data) => byHand(data, named(data))),
    ...special.map((data) => byHand(data)),
  ];
}
