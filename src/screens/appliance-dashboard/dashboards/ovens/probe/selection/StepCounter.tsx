/*
 * Draws a short label, a number or text, centred in two nested discs, so that the outer one shows
 * as a ring around the inner one. The diameters come from useTextSize, called with 24 and 20.
 */
import { useTextSize } from '@/_shared/design-system/components/useTextSize';
import { KitBox } from '@/_shared/design-system/components/layout/KitBox';
import { KitTypography } from '@/_shared/kuv-ui/components/kit/KitTypography';

const disc = { borderRadius: 'circle', alignItems: 'center', justifyContent: 'center' } as const;

export function StepCounter({ index }: { index: number | string }) {
  const [outer, inner] = [useTextSize(24), useTextSize(20)];
  return (
    <KitBox {...disc} width={`${outer}px`} height={`${outer}px`} marginRight="8px" backgroundColor="blue-200">
      <KitBox {...disc} width={`${inner}px`} height={`${inner}px`} backgroundColor="blue-100">
        <KitTypography size="12px" weight="bold" colorScheme="white-100">
          {String(index)}
        </KitTypography>
      </KitBox>
    </KitBox>
  );
}
