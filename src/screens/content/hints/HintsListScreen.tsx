/*
 * Shows the hints of one category; the route's `hintId` holds the category's code.
 */
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { HintsList } from './components/HintsList';

export function HintsListScreen() {
  const { hintId, label } = useKuvRoute<'HintsList'>().params;
  return <HintsList key={hintId} category={hintId} label={label} />;
}
