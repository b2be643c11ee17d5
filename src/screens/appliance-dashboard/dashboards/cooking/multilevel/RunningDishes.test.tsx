/*
 * Draws the running dishes and the dashboard row once, on a store with a cooking oven, and checks
 * the resulting text. Both tests use the same two dishes and vary only the hours and minutes that
 * the oven reports.
 */
import { expect, test } from 'vitest';
import { addTexts, translate } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { DishesRow } from './DishesRow';
import { RunningDishes } from './RunningDishes';
import texts from './texts/en.json';

const { setActiveApplianceId, storeAppliances, storeApplianceStatus } = appliancesSlice.actions;

/** An oven with dishes for 80 and 30 minutes. */
function draw(Dishes: typeof RunningDishes | typeof DishesRow, remainingTimeHH: string, remainingTimeMM: string) {
  // The values count as reported just now, so no elapsed time should enter the expected results.
  const lastUpdate = new Date().toISOString();
  const values = { machMode: '2', prPhase: '2', remainingTimeHH, remainingTimeMM };
  const parameters = Object.fromEntries(
    Object.entries(values).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate }]),
  );
  const store = createKuvStore();
  store.register(subsystems);
  store.dispatch(storeAppliances([{ macAddress: 'a', applianceTypeName: 'OV', lastShadow: { parameters } }]));
  store.dispatch(storeApplianceStatus({ macAddress: 'a', status: 'COOKING' }));
  store.dispatch(setActiveApplianceId('a'));
  const dishes = [80, 30].map((duration, index) => ({
    idRef: `${index + 1}#OV`,
    selectedPortions: 4,
    level: index + 1,
    duration,
  }));
  return drawOnce(store, <Dishes dishes={dishes} />);
}

test('dishes have their time left in an oven that reports hours and minutes apart', () => {
  // With 80 minutes left nothing has elapsed, so the dishes still have their full 30 and 80
  // minutes, the shorter one first. The pattern picks only times followed by the no-break space
  // that DishCard writes.
  expect(draw(RunningDishes, '1', '20').match(/(\d+h )?\d+m(?=\u00A0)/g)).toEqual(['30m', '1h 20m']);
});

test('the oven’s dashboard names the dish that has to come out, and only that', () => {
  addTexts(texts);
  const [due, other] = ['2#OV', '1#OV'].map((id) => translate(`RECIPE.${id}.TITLE`));
  // At 51 minutes left 29 have passed, one too few for the dish of 30 minutes. At 50 it's due,
  // while the other still needs 50.
  expect(draw(DishesRow, '0', '51')).not.toContain(due);
  expect(draw(DishesRow, '0', '50')).toContain(due);
  expect(draw(DishesRow, '0', '50')).not.toContain(other);
});
