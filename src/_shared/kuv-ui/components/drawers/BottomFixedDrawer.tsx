/*
 * Shows a header with content that unfolds under it, laid out for one of two variants and drawn
 * through BottomDrawer. The normal variant is an overlay that is visible only while expanded,
 * whereas the header-fixed one stays in its page and just folds its content away. The parent owns
 * `isExpanded`, so a tap changes nothing until the parent passes a new value.
 */
import { memo, type ReactNode } from 'react';
import { DividerLine } from '@/_shared/design-system/components/lists/DividerLine';
import { KitBox } from '@/_shared/design-system/components/layout/KitBox';
import { Unfolding } from '../kit/Unfolding';
import { BottomDrawer } from './BottomDrawer';

interface BottomFixedDrawerProps {
  header?: ReactNode;
  isExpanded?: boolean;
  /** Called by a tap outside the drawer. */
  onCollapse?: () => void;
  /** "header-fixed" always shows its header at the bottom of the page, and neither dims nor blocks the page. */
  variant?: 'normal' | 'header-fixed';
  accessibilityLabel?: string;
  children?: ReactNode;
}

/**
 * `alignItems` is passed on as the header row's `justifyContent`, so it places the header
 * horizontally: at the start or in the centre.
 */
const looks = {
  normal: { padding: '0px', margin: '16px', innerMargin: '12px', alignItems: 'flex-start' },
  'header-fixed': { padding: '16px', margin: '0px', innerMargin: '0px', alignItems: 'center' },
} as const;

/**
 * A minimum for the header row of the header-fixed variant, so a taller header still gets the room
 * it needs.
 */
const COLLAPSED = 90;

/** A drawer that opens from its header. */
export const BottomFixedDrawer = memo(function BottomFixedDrawer(props: BottomFixedDrawerProps) {
  const { header, isExpanded = false, onCollapse, variant, accessibilityLabel, children } = props;
  // In this variant BottomDrawer renders a plain view and leaves `onPress` out, so `onCollapse`
  // isn't called and the header itself needs a control that folds the content.
  const isFixed = variant === 'header-fixed';
  const { padding, margin, innerMargin, alignItems } = looks[isFixed ? 'header-fixed' : 'normal'];
  return (
    <BottomDrawer
      hasShadow
      isVisible={isFixed || isExpanded}
      hasBackdrop={!isFixed}
      coverScreen={!isFixed}
      height="auto"
      onPress={onCollapse}
      accessibilityLabel={accessibilityLabel}
    >
      <KitBox margin={innerMargin}>
        <KitBox
          flexDirection="row"
          alignItems="center"
          justifyContent={alignItems}
          minHeight={isFixed ? COLLAPSED : undefined}
          padding={padding}
          marginTop={margin}
          marginBottom={margin}
        >
          {header}
        </KitBox>
        <Unfolding isOpen={isExpanded}>
          <DividerLine />
          <KitBox padding={padding} marginTop={margin} marginBottom="30px">
            {children}
          </KitBox>
        </Unfolding>
      </KitBox>
    </BottomDrawer>
  );
});

BottomFixedDrawer.displayName = 'BottomFixedDrawer';
