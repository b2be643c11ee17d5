import { commandsOf } from '@/appliances/catalogue/commandsOf';
import type { Model } from '@/appliances/catalogue/Model';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { joinNamed } from '../joinNamed';
import { loadFolder } from '../loadFolder';
import type { Assembly, Behaviour, Behaviours } from './Behaviour';
import { steady } from './usualBehaviours';

const files = await loadFolder<{ behaviours: Behaviours }>('cloud/behaviours');
const behaviours = joinNamed(files.map((file) => file.behaviours));
const dictionaries = new WeakMap<Model, ApplianceCommands>();

/** A model without a row, of its own or of its type, takes its settings and does nothing else. */
export const behaviourOf = ({ record: { applianceTypeName: type }, id }: Model): Behaviour | Assembly =>
  behaviours[id] ?? behaviours[type] ?? steady;

/** Everything that an appliance of the model can be told: the same data as in the app's demo. */
export function dictionaryOf(model: Model): ApplianceCommands {
  const dictionary = dictionaries.get(model) ?? commandsOf(model);
  dictionaries.set(model, dictionary);
  return dictionary;
}
