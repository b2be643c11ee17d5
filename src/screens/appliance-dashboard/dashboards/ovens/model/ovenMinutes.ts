import { numberOf } from '@/app/core/units';
import { mapApplianceAttributes, type ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { isOV } from '@/appliances/model/ApplianceType';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import { nearestIn, offerOf, type Offer } from '@/appliances/model/offers';
import { preheats } from '@/appliances/model/preheats';
import { withoutTimeInHand, withTimeInHand } from '@/services/model/guided/timeInHand';

type Start = Partial<CommandPayload>;
type SoundStart = Start & Pick<CommandPayload, 'commandName' | 'applianceType' | 'parameters'>;
type Commands = ApplianceCommands | undefined;

/** The core ends a program with the probe, so its time only has to be long enough. */
export function longestWithProbe(offer: Offer, cooking: number) {
  const enough = withTimeInHand(cooking);
  return offer.find((minutes) => minutes >= enough) ?? offer.at(-1) ?? enough;
}

/** The steps of an own recipe have the longest times already. */
const endsByProbe = ({ parameters }: Start) => Number(parameters?.tempSelEmployedProbe1) > 0 && !parameters?.steps;

const programOf = ({ programName = '' }: Start, commands: Commands) => commands?.startProgram?.[programName];

/** The minutes that a start preheats by the clock, which such an oven counts as part of the program's duration. */
export function preheatMinutes(start: Start, commands: Commands) {
  const isByClock = mapApplianceAttributes(commands?.applianceModel?.attributes).preheatType === 'manual';
  if (!isByClock || !preheats(start)) return 0;
  return numberOf(mapCommandParameters(programOf(start, commands)?.ancillaryParameters).preheatTime) ?? 0;
}

/**
 * An oven's start as it's sent. Before, `prTime` is how long the food cooks, as all pages show it. Commands of other
 * appliances stay as they are.
 */
export function withSentMinutes<Command extends SoundStart>(start: Command, commands: Commands): Command {
  const { commandName, applianceType, parameters } = start;
  const cooking = numberOf(parameters.prTime);
  if (!cooking || !isOV(applianceType) || commandName !== 'startProgram') return start;
  const offer = offerOf(programOf(start, commands)?.parameters?.prTime);
  // What the program offers is for the food: the preheating comes on top.
  const minutes = endsByProbe(start) ? longestWithProbe(offer, cooking) : (nearestIn(offer, cooking) ?? cooking);
  return { ...start, parameters: { ...parameters, prTime: String(minutes + preheatMinutes(start, commands)) } };
}

/** An oven's earlier start, with the time for which the food has cooked. */
export function withCookingMinutes<Command extends Start>(sent: Command, commands: Commands): Command {
  const minutes = (numberOf(sent.parameters?.prTime) ?? 0) - preheatMinutes(sent, commands);
  if (minutes <= 0) return sent;
  const prTime = String(endsByProbe(sent) ? withoutTimeInHand(minutes) : minutes);
  return { ...sent, parameters: { ...sent.parameters, prTime } };
}
