/*
 * Names a program in two steps: the brand, the program's name and its variants select a key, which
 * is then translated. Only the outer function calls a hook, so the returned one can be used in
 * loops and callbacks.
 */
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { mapAncillaries } from '@/appliances/model/commandValues';
import { getActiveApplianceBrand } from '@/appliances/state/activeAppliance';
import { getRightOvProgramTitle } from '../model/programNames';

/** Returns a function that gives the names of the active appliance's programs. */
export function useProgramTitle() {
  const brand = useAppSelector(getActiveApplianceBrand);
  return ({ programName = '', ancillaryParameters }: CommandDefinition, isGeneric = false) => {
    const { nameVariants } = mapAncillaries(ancillaryParameters);
    const key = getRightOvProgramTitle({ brand }, programName, nameVariants, isGeneric);
    const title = translate(key);
    // A translation of at most one character, such as an empty one, gives way to the key.
    return title.length > 1 ? title : key;
  };
}
