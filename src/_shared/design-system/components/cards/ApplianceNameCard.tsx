/*
 * Shows an appliance's icon, name and optional description in a card, or a skeleton of the same
 * width while they load. With `onPress` the whole card becomes a button through CardFrame.
 */
import type { AnyIcon } from '../../model/AnyIcon';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { Remark } from '../Remark';
import { Typography } from '../Typography';
import { ApplianceNameSkeleton } from './ApplianceNameSkeleton';
import { CardFrame } from './CardFrame';

interface ApplianceNameCardProps {
  name: string;
  /** Such as its model or room. */
  description?: string;
  iconMonochromeName?: AnyIcon;
  onPress?: () => void;
  isLoading?: boolean;
}

/** Introduces an appliance. */
export function ApplianceNameCard(props: ApplianceNameCardProps) {
  const { name, description, iconMonochromeName = 'icon.cross.placeholder', onPress, isLoading } = props;
  const { semanticTkn, componentTkn } = useDesignSystem();
  // This return has to stay below the hook, since React needs the same hooks in each render. While
  // loading, `onPress` isn't passed on, so the placeholder can't be pressed.
  if (isLoading) return <ApplianceNameSkeleton />;
  // The width shrinks where the parent is narrower. `!!` turns an empty description into false,
  // because React Native accepts no bare string outside a text element.
  return (
    <CardFrame
      width={semanticTkn.sizes.kuv_sem_size_328}
      maxWidth="100%"
      padding={componentTkn.programCard.kuv_comp_programCard_padding}
      borderRadius={componentTkn.programCard.kuv_comp_programCard_cornerRadius}
      onPress={onPress}
    >
      <Box
        width={64}
        height={64}
        marginBottom={4}
        alignItems="center"
        justifyContent="center"
        backgroundColorKey="kuv_sem_color_surface_high"
        borderRadiusKey="kuv_sem_border_radius_sm"
      >
        <IconMonochrome name={iconMonochromeName} size="lg" />
      </Box>
      <Typography variant="title_xs">{name}</Typography>
      {!!description && <Remark>{description}</Remark>}
    </CardFrame>
  );
}

ApplianceNameCard.displayName = 'Cards.ApplianceName';
