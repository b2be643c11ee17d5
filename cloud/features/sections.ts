/*
 * Answers which sections each appliance type shows, and lets a control request override them for
 * one account. Overrides are kept in memory per person and laid over the usual flags whenever the
 * configuration is read.
 */
import { configurationsOf } from '@/appliances/catalogue/configurationsOf';
import type { Sections } from '@/appliances/catalogue/Model';
import type { Person } from '../accounts/Person';
import { catalogue } from '../appliances/catalogue';
import type { Feature } from '../Feature';
import { Refusal } from '../http/Refusal';

/** The section flags of a type come from the person's first appliance of it, unless a control request has set them. */
export const feature: Feature = ({ people, homes }) => {
  const setByHand = new Map<Person, Record<string, Sections | undefined>>();

  function applianceConfiguration({ person }: { person: Person }) {
    // Own models come before the catalogue, which fills in the types that the person doesn't have.
    const usual = configurationsOf([...homes.of(person).map(({ model }) => model), ...catalogue]);
    const own = setByHand.get(person);
    return Object.fromEntries(
      Object.entries(usual).map(([type, { sections }]) => [type, { sections: { ...sections, ...own?.[type] } }]),
    );
  }

  return {
    homeModules: { applianceConfiguration },
    controls: {
      'POST sections/:type'({ body: { email, ...sections } }, { type = '' }) {
        const person = people.find(email);
        if (!person) throw new Refusal(404, { error: `No account ${email}` });
        const own = setByHand.get(person);
        // Merges on both levels: other types keep their flags, and so do flags of this type that
        // the request leaves out.
        setByHand.set(person, { ...own, [type]: { ...own?.[type], ...sections } });
        return applianceConfiguration({ person })[type];
      },
    },
  };
};
