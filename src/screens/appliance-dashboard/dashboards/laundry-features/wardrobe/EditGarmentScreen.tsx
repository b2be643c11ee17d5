import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { NavigationService } from '@/app/core/NavigationService';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { GarmentForm } from './components/GarmentForm';
import { useGarment } from './useGarment';

export function EditGarmentScreen() {
  const { garment, waiting } = useGarment(useKuvRoute<'EditGarment'>().params.id);
  return garment ? <GarmentForm garment={garment} onSaved={NavigationService.goBack} /> : <PageFrame {...waiting} />;
}
