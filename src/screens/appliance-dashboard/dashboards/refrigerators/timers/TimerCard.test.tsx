/*
 * Draws a recipe's timer card once, from a store with a demo refrigerator, and checks its text.
 * The helper varies two things: when the timer ends, relative to now, and whether the appliance
 * reports holiday mode.
 */
import { expect, test } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { refrigerators } from '@/appliances/catalogue/families/refrigerators';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { RecipeTimerCard } from '../assisted/RecipeTimerCard';
import texts from '../assisted/texts/en.json';

addTexts(texts);

const { actions } = appliancesSlice;
const hour = 60 * 60_000;

/** The card of chicken that is marinated in the drawer. */
function cardOf({ endsInHours, holidayMode }: { endsInHours: number; holidayMode: string }) {
  const store = createKuvStore();
  // Only the names and slices of the subsystems are registered, which is enough to draw from the
  // state.
  store.register([{ name: 'demo', slices: [demoSlice] }, ...subsystems.map(({ name, slices }) => ({ name, slices }))]);
  const lastShadow = { parameters: { holidayMode: { parNewVal: holidayMode, lastUpdate: '' } } };
  store.dispatch(actions.storeAppliances([{ ...refrigerators.brik83Kivra7.record, macAddress: 'a1', lastShadow }]));
  // Has to match the macAddress stored above, so that the card finds this appliance and its
  // shadow.
  store.dispatch(actions.setActiveApplianceId('a1'));
  const endsAt = new Date(Date.now() + endsInHours * hour).toISOString();
  // The recipeStepId selects the step with the same id, whose temp_tar_nix of 2 is expected as 2
  // °C on the card.
  const timer = { endsAt, recipeDetail: {}, recipeStepId: 2, steps: [{ id: 2, time: 240, temp_tar_nix: 2 }] };
  return drawOnce(store, <RecipeTimerCard id="1" timer={timer} />);
}

test('a dish whose time is up says since when', () => {
  const card = cardOf({ endsInHours: -24, holidayMode: '0' });
  expect(card).toContain('Time is up');
  expect(card).toContain('Yesterday, ');
});

test('nothing gets ready in a drawer that a holiday has switched off', () => {
  // The space before °C is a no-break space; an ordinary one wouldn't match.
  const ready = /2\u00A0°C.*Ready at/;
  expect(cardOf({ endsInHours: 4, holidayMode: '0' })).toMatch(ready);
  const card = cardOf({ endsInHours: 4, holidayMode: '1' });
  // The warning takes the place of the rows, so the temperature and the time of readiness must
  // both be gone.
  expect(card).not.toMatch(ready);
  expect(card).toContain('too warm');
});
