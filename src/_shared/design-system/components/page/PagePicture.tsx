import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { Picture } from '../layout/Picture';

/** A bundled picture at the head of a page with few settings: it shows at a glance what they are for. */
export const PagePicture = ({ name }: { name: string }) => (
  <Picture source={{ uri: packagedAddress(name) }} height={200} borderRadiusKey="kuv_sem_border_radius_lg" />
);
