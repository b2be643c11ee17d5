/*
 * Wraps its children in a list container with an optional label, and puts an optional description
 * below them with its first letter in upper case.
 */
import { memo, type ReactNode } from 'react';
import { KitBox } from '@/_shared/design-system/components/layout/KitBox';
import { BaseContainerList } from '@/_shared/design-system/components/lists/BaseContainerList';
import { KitTypography } from '@/_shared/kuv-ui/components/kit/KitTypography';
import { capitalizeFirstLetter } from '@/app/frame/utils/model/valueUtils';

interface DynamicCardWrapperProps {
  label?: string;
  bottomDescription?: string;
  /**
   * The template type admits pixel strings such as '16px' and rejects bare numbers or other units
   * at compile time.
   */
  marginTop?: `${number}px`;
  marginBottom?: `${number}px`;
  children?: ReactNode;
}

/** Cards with a label above and a description below. */
export const DynamicCardWrapper = memo(function DynamicCardWrapper(props: DynamicCardWrapperProps) {
  // Both margins start at '0px', so spacing is up to the caller. An empty description is treated
  // like a missing one: the check turns it into `false`, and no empty box is left under the cards.
  const { label, bottomDescription, marginTop = '0px', marginBottom = '0px', children } = props;
  return (
    <KitBox marginTop={marginTop} marginBottom={marginBottom}>
      <BaseContainerList label={label} listBackgroundColor="transparent" ignoreHorizontalMargin>
        {children}
        {!!bottomDescription && (
          <KitBox marginLeft="16px" marginTop="8px">
            <KitTypography size="14px" lineHeight="16px" colorScheme="black-100">
              {capitalizeFirstLetter(bottomDescription)}
            </KitTypography>
          </KitBox>
        )}
      </BaseContainerList>
    </KitBox>
  );
});

DynamicCardWrapper.displayName = 'DynamicCardWrapper';
