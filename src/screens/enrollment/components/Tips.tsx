import { Box } from '@/_shared/design-system/components/Box';
import { BulletPoint } from '@/_shared/design-system/components/parameter-page/BulletPoint';
import { translate } from '@/app/core/translate';

/** A short list, by the keys of its lines. */
export const Tips = ({ keys }: { keys: readonly string[] }) => (
  <Box gap={8} padding={16} borderRadius={16} backgroundColorKey="kuv_sem_color_surface_containerLow">
    {keys.map((key) => (
      <BulletPoint key={key} text={translate(key)} />
    ))}
  </Box>
);
