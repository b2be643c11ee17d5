/*
 * Lays out a card from top to bottom: a row with icon, title and mark, then the children, then the
 * link at the end edge. It keeps no state; the caller decides what is highlighted, disabled or
 * left out.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { translate } from '@/app/core/translate';

interface DetailCardProps {
  title: string;
  subtitle?: string;
  icon?: AnyIcon;
  /** Rendered at the end of the title's row. */
  mark?: ReactNode;
  /**
   * Changes the background and also tells `ItemCore` that its text is on a tint.
   */
  isHighlighted?: boolean;
  /**
   * Shown in capitals, whatever the case of the text that is passed.
   */
  linkLabel?: string;
  /**
   * Has an effect only together with `onDetailPress`, as there is no link without it.
   */
  isLinkDisabled?: boolean;
  /** Without it no link is shown. */
  onDetailPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** The frame of the cards on an air conditioner's dashboard: a title, the content and a link to more. */
export function DetailCard(props: DetailCardProps) {
  const { title, subtitle, icon, mark, isHighlighted, onDetailPress, children } = props;
  // The default label is translated during the render, not once at import, and applies only if the
  // caller passes none.
  const { linkLabel = translate('AC.PROGRAM_CARD.DETAILS'), isLinkDisabled, style, testID } = props;
  return (
    <Box
      padding={16}
      gap={12}
      borderRadiusKey="kuv_sem_border_radius_lg"
      backgroundColorKey={isHighlighted ? 'kuv_sem_color_indicator_tertiary' : 'kuv_sem_color_surface_containerLow'}
      style={style}
      testID={testID}
    >
      <Box flexDirection="row" alignItems="center" gap={12}>
        {icon && <IconMonochrome name={icon} size="md" colorKey="kuv_sem_color_accent_primary" />}
        <ItemCore title={title} description={subtitle} isOnTint={isHighlighted} />
        {mark}
      </Box>
      {children}
      {onDetailPress && (
        <Box alignItems="flex-end">
          <LinkButton label={linkLabel.toLocaleUpperCase()} isDisabled={isLinkDisabled} onPress={onDetailPress} />
        </Box>
      )}
    </Box>
  );
}
