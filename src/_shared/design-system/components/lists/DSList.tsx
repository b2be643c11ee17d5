import { Children, cloneElement, isValidElement, memo } from 'react';
import { KitBox } from '../layout/KitBox';
import { BaseContainerList, type BaseContainerListProps } from './BaseContainerList';
import { DividerLine } from './DividerLine';

interface DSListProps extends Pick<
  BaseContainerListProps,
  'label' | 'ignoreHorizontalMargin' | 'marginTop' | 'marginBottom' | 'children'
> {
  /** Applies to every row. If it's undefined, each row's own value counts. */
  disabled?: boolean;
  /** Lines between rows on one background, or separate rows. */
  divider?: 'line' | 'blank';
  /** Extends the lines to the edges. */
  ignorePaddingHorizontal?: boolean;
}

const dividers = {
  line: { backgroundColor: 'white-100', borderRadius: '10px', padding: '0px' },
  blank: { backgroundColor: 'transparent', borderRadius: '0px', padding: '4px' },
} as const;

/** Related rows, such as the settings of one feature. */
export const DSList = memo(function DSList(props: DSListProps) {
  const { disabled, divider = 'line', ignorePaddingHorizontal = false, children, ...container } = props;
  const { backgroundColor, borderRadius, padding } = dividers[divider];
  const rows = Children.toArray(children).filter(isValidElement<{ disabled?: boolean }>);
  if (rows.length === 0) return null;
  return (
    <BaseContainerList {...container} listBackgroundColor={backgroundColor}>
      {rows.map((row, index) => (
        <KitBox
          key={row.key}
          backgroundColor={backgroundColor}
          borderRadius={borderRadius}
          paddingTop={padding}
          paddingBottom={padding}
        >
          {cloneElement(row, { disabled: disabled ?? row.props.disabled })}
          {divider === 'line' && index < rows.length - 1 && (
            <KitBox paddingHorizontal={ignorePaddingHorizontal ? '0px' : '12px'}>
              <DividerLine />
            </KitBox>
          )}
        </KitBox>
      ))}
    </BaseContainerList>
  );
});

DSList.displayName = 'DSList';
