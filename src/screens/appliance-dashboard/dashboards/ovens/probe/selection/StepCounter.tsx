import { KitBox } from '@/_shared/design-system/components/layout/KitBox';
import { KitTypography } from '@/_shared/kuv-ui/components/kit/KitTypography';

const disc = { borderRadius: 'circle', alignItems: 'center', justifyContent: 'center' } as const;

export const StepCounter = ({ index }: { index: number | string }) => (
  <KitBox {...disc} width="24px" height="24px" marginRight="8px" backgroundColor="blue-200">
    <KitBox {...disc} width="20px" height="20px" backgroundColor="blue-100">
      <KitTypography size="12px" weight="bold" colorScheme="white-100">
        {String(index)}
      </KitTypography>
    </KitBox>
  </KitBox>
);
