/*
 * Shows the garment form for the id in the route and closes the page after saving; until the
 * garment is there, an empty page frame shows the waiting state.
 */
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useClosePage } from '@/app/core/useClosePage';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { GarmentForm } from './components/GarmentForm';
import { useGarment } from './useGarment';

export function EditGarmentScreen() {
  const closePage = useClosePage();
  const { garment, waiting } = useGarment(useKuvRoute<'EditGarment'>().params.id);
  return garment ? <GarmentForm garment={garment} onSaved={closePage} /> : <PageFrame {...waiting} />;
}
