import { memo, type ReactNode } from 'react';
import type { KitColor } from '../../model/kitTheme';
import { KitBox } from '../layout/KitBox';
import { ListHeader } from './ListHeader';

export interface BaseContainerListProps {
  label?: string;
  hasShadow?: boolean;
  /** The background of header and list. */
  backgroundColor?: KitColor;
  /** The background of the list only. */
  listBackgroundColor?: KitColor;
  /** For lists on a page that has margins of its own. */
  ignoreHorizontalMargin?: boolean;
  marginTop?: `${number}px`;
  marginBottom?: `${number}px`;
  children?: ReactNode;
}

/** The frame of a list, with a label above it. */
export const BaseContainerList = memo(function BaseContainerList({
  label,
  hasShadow = false,
  backgroundColor = 'transparent',
  listBackgroundColor = 'transparent',
  ignoreHorizontalMargin = false,
  marginTop = '8px',
  marginBottom = '4px',
  children,
}: BaseContainerListProps) {
  const side = ignoreHorizontalMargin ? '0px' : '16px';
  return (
    <KitBox backgroundColor={backgroundColor}>
      {!!label && (
        <KitBox marginTop="10px" marginLeft={ignoreHorizontalMargin ? '8px' : '20px'}>
          <ListHeader label={label} />
        </KitBox>
      )}
      <KitBox
        marginTop={marginTop}
        marginLeft={side}
        marginRight={side}
        marginBottom={marginBottom}
        borderRadius="8px"
        backgroundColor={listBackgroundColor}
        hasShadow={hasShadow}
      >
        {children}
      </KitBox>
    </KitBox>
  );
});

BaseContainerList.displayName = 'BaseContainerList';
