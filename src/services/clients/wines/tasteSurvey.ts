import type {
  BeginnerSurvey,
  ExpertSurvey,
  NewWine,
  TastePreferences,
  TasteProfile,
} from '../../model/records/wineRecords';
import { otherSampleWines, sampleWines } from './sampleWines';

type Wines = readonly NewWine[];

const suggested = [...sampleWines, ...otherSampleWines].filter(({ vivinoWineId }) => vivinoWineId);
const allFoods = [...new Set(suggested.flatMap(({ foods }) => foods))];

function by<Value>(wines: Wines, keyOf: (wine: NewWine) => string, make: (wines: Wines) => Value) {
  const keys = [...new Set(wines.map(keyOf))];
  return Object.fromEntries(keys.map((key) => [key, make(wines.filter((wine) => keyOf(wine) === key))]));
}

/** Foods without a matching wine have an empty list, and the survey doesn't offer them. */
const byFood = (wines: Wines): BeginnerSurvey =>
  Object.fromEntries(allFoods.map((food) => [food, wines.filter(({ foods }) => foods.includes(food))]));

// The service writes "ROSÈ", with another accent than the wine types.
const typeOf = ({ type }: NewWine) => (type === 'ROSÉ' ? 'ROSÈ' : type);

export const surveys: { Expert: ExpertSurvey; Beginner: BeginnerSurvey } = {
  Expert: by(suggested, typeOf, (wines) => by(wines, ({ country }) => country.toUpperCase(), byFood)),
  Beginner: byFood(suggested),
};

/** What the service tells of a stored taste: its level and the survey for that, but not the answers. */
export function profileOf(taste?: TastePreferences): TasteProfile {
  const datatype = taste?.type?.endsWith('EXPERT') ? 'Expert' : 'Beginner';
  return { datatype: taste && datatype, payload: surveys[datatype] };
}
