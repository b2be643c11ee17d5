/*
 * Makes up the saved favourites and the past starts of a demo appliance from its catalogue model.
 * Both paths look up the model's programs and pass one name at a time to the same builder, which
 * turns it into a start command like one sent from the mobile app. Favourites come from a fixed
 * table and bring choices of their own, while the history takes the first programs of the model
 * with their plain settings. Nothing is stored here: each call builds new objects.
 */
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import type { Brand } from '@/appliances/model/Brand';
import {
  CommandName,
  SendCommandChannel,
  SendCommandOrigin,
  type CommandPayload,
} from '@/appliances/model/CommandPayload';
import { ancillaryValues, commandValues, type Choices } from '@/appliances/model/commandValues';
import { plainStartChoices } from '@/appliances/model/durations/plainStart';
import { translate } from '@/app/core/translate';
import type { Programs } from '../catalogue/programTable';
import type { DemoAppliance } from './demoAppliances';

/**
 * Without a brand the entry holds for every brand of the type. The choices only name the
 * parameters that differ from a plain start.
 */
type Kept = readonly [type: string, program: string, name: string, choices?: Choices, brand?: Brand];

/**
 * Favourites by type. Each English name is also its translation key: it's stored like a name that a person has typed,
 * and still gets translated.
 */
const favourites: readonly Kept[] = [
  ['WD', 'PROGRAMS.WM_WD.IOT_WASH_GYM_FIT', 'Football kit', { temp: 30, spinSpeed: 800 }],
  ['WD', 'PROGRAMS.WM_WD.RESISTANT_COTTON', 'White towels', { temp: 60, dryLevel: 4 }, 'pelva'],
  ['WD', 'PROGRAMS.WM_WD.HYGIENE_60', 'Baby clothes', { extraRinse1: 1 }, 'tresk'],
  ['WD', 'PROGRAMS.WM_WD.IOT_WASH_SHIRTS', 'Office shirts', { dryLevel: 1 }, 'mordan'],
  ['TD', 'PROGRAMS.TD.MIXED', 'Family laundry', { dryLevel: 3 }],
  ['TD', 'PROGRAMS.TD.SHIRTS', 'Office shirts', { bestIroning: 1 }, 'tresk'],
  ['DW', 'PROGRAMS.DW.AUTO_CARE', 'After dinner', { extraDry: 1 }],
  ['LC', 'PROGRAMS.WM_WD.MIXED', 'Family laundry'],
  ['OV', 'PROGRAMS.OV.PIZZA', 'Friday pizza', { prTime: 10 }],
  ['OV', 'PROGRAMS.OV.BREAD', 'Sunday bread'],
  ['IH', 'PROGRAMS.IH.IOT_STANDARD_SIMMERING', 'Grandma’s soup', { prPhase1_Time: 60 }],
  ['WC', 'PROGRAMS.WC.RED', 'Red wines', { tempSel: 17 }],
  ['TO', 'PROGRAMS.TO.TOAST', 'Breakfast toast', { shadeLevel: 3 }],
  ['KT', 'PROGRAMS.KT.HERBAL_TEA', 'Evening tea', { keepWarmTime: 30 }],
  ['BL', 'PROGRAMS.BL.SMOOTHIE', 'Morning smoothie'],
];

type Owner = Pick<DemoAppliance, 'macAddress' | 'model'>;

const programsOf = ({ model }: Owner) => model.programs(model.attributes);

/**
 * Builds the start command for one program. The caller passes the programs in, so that they are
 * worked out once for a whole list.
 */
function toCommand(
  { macAddress, model }: Owner,
  programs: Programs,
  programName: string,
  origin: SendCommandOrigin,
  choices?: Choices,
): Partial<CommandPayload> {
  // An unknown name gives a command without parameter definitions instead of an exception.
  const { parameters, ancillaryParameters } = programs[programName] ?? {};
  // The given choices are spread last and so win over those of a plain start: with { temp: 30 }
  // the temperature is 30, whatever the plain start would choose.
  return {
    macAddress,
    applianceType: model.record.applianceTypeName,
    commandName: CommandName.startProgram,
    programName,
    parameters: commandValues(parameters, {
      choices: { ...plainStartChoices({ parameters, ancillaryParameters }), ...choices },
    }),
    ancillaryParameters: ancillaryValues(ancillaryParameters),
    attributes: { channel: SendCommandChannel.MobileApp, origin, prStr: translate(programName) },
  };
}

export function favouritesOf(appliance: Owner): FavoriteCommand[] {
  const { applianceTypeName, brand } = appliance.model.record;
  // A 'WD' of brand 'pelva' keeps 'Football kit', which has no brand, and 'White towels', but not
  // the entries for 'tresk' and 'mordan'.
  const own = favourites.filter(([type, , , , only]) => type === applianceTypeName && (!only || only === brand));
  const programs = own.length > 0 ? programsOf(appliance) : {};
  return own
    .filter(([, programName]) => programName in programs)
    .map(([, programName, name, choices], index) => {
      // The index counts what is left after both filters, so the ids run from 1 without gaps. The
      // same appliance gets the same ids on each call, which lets a favourite be found again
      // later.
      const id = `${appliance.macAddress}-${index + 1}`;
      const command = toCommand(appliance, programs, programName, SendCommandOrigin.FavoriteProgram, choices);
      return { id, SK: `favourite#${id}`, favouriteName: translate(name), command };
    });
}

/** The programs that were started last, the newest first: every other evening one of the appliance's first. */
export function historyOf(appliance: DemoAppliance, prefix = ''): CommandHistory[] {
  const programs = programsOf(appliance);
  // The empty default prefix matches every name.
  const names = Object.keys(programs).filter((name) => name.startsWith(prefix));
  return names.slice(0, 3).map((programName, index) => {
    const evening = new Date();
    // Indexes 0, 1 and 2 give 1, 3 and 5 days ago, so the list is already sorted with the newest
    // first.
    evening.setDate(evening.getDate() - 1 - 2 * index);
    // Half past six is local time, and the ISO text below gives the same moment in UTC.
    evening.setHours(18, 30, 0, 0);
    const timestamp = evening.toISOString();
    const command = toCommand(appliance, programs, programName, SendCommandOrigin.StandardProgram);
    return {
      command: { ...command, timestamp, transactionId: `${appliance.macAddress}_${timestamp}` },
      timestampAccepted: timestamp,
      timestampExecuted: timestamp,
    };
  });
}
