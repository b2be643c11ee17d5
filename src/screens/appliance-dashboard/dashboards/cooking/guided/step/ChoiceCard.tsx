/*
 * Draws one answer as a pressable radio card, either as a row with the picture beside the text or
 * as a tile with the icon above its name. The card keeps no state: its parent says whether it is
 * selected and what a press does. A disabled choice is dimmed and passes its reason to the
 * pressable.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { contentPicture, packagedAddress } from '@/media/pictures/model/contentPicture';
import type { GuidedChoice } from '../model/choices';

interface ChoiceCardProps {
  choice: GuidedChoice;
  isSelected: boolean;
  onPress: () => void;
  /** Set for a card in a grid, which has its icon above its name. */
  tile?: { width: number; minHeight: number };
}

export function ChoiceCard({ choice, isSelected, onPress, tile }: ChoiceCardProps) {
  // An icon takes precedence, so a choice with both shows no picture. The minimum height still
  // follows the picture, 83 with one and 54 without, unless `tile` overrides it, as its values are
  // spread last.
  const { value, label, description, picture, icon, disabledReason } = choice;
  // Colors the texts, and the icon of a selected card; an unselected icon is veniceBlu instead.
  const color = isSelected ? colors.solidWhite : colors.mineShaft;
  return (
    <CustomPressable
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      isDisabled={!!disabledReason}
      disabledReason={disabledReason}
      onPress={onPress}
      testID={`choice-${value}`}
    >
      <Box
        flexDirection={tile ? 'column' : 'row'}
        alignItems="center"
        justifyContent="center"
        gap={tile ? 8 : 14}
        padding={10}
        minHeight={picture ? 83 : 54}
        borderRadius={10}
        opacity={disabledReason ? 0.5 : 1}
        backgroundColor={isSelected ? colors.veniceBlu : colors.solidWhite}
        {...tile}
      >
        {icon && <IconMonochrome name={icon} size="lg" color={isSelected ? color : colors.veniceBlu} />}
        {!icon && !!picture && (
          <Picture
            source={contentPicture('recipe', packagedAddress(picture))}
            width={84}
            height={63}
            borderRadius={8}
          />
        )}
        <Box flex={tile ? undefined : 1} paddingHorizontal={icon || picture ? 0 : 6}>
          <Typography variant={tile ? 'body_md_bold' : 'title_sm'} color={color} textAlign={tile && 'center'}>
            {label}
          </Typography>
          {!!description && (
            <Typography variant="body_sm_regular" color={color}>
              {description}
            </Typography>
          )}
        </Box>
      </Box>
    </CustomPressable>
  );
}
