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

/** A food without a wine has an empty list: the survey doesn't offer it then. */
const byFood = (wines: Wines): BeginnerSurvey =>
  Object.fromEntries(allFoods.map((food) => [food, wines.filter(({ foods }) => foods.includes(food))]));

// The service writes rosé with the other accent.
const typeOf = ({ type }: NewWine) => (type === 'ROSÉ' ? 'ROSÈ' : type);

export const surveys: { Expert: ExpertSurvey; Beginner: BeginnerSurvey } = {
  Expert: by(suggested, typeOf, (wines) => by(wines, ({ country }) => country, byFood)),
  Beginner: byFood(suggested),
};

/** What is stored of a taste, with the survey of its level. Without answers it's that of a beginner who hasn't begun. */
export function profileOf(taste?: TastePreferences): TasteProfile {
  const datatype = taste?.type?.endsWith('EXPERT') ? 'Expert' : 'Beginner';
  return { ...taste, datatype: taste && datatype, payload: surveys[datatype] };
}
