import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { Typography } from '@/_shared/design-system/components/Typography';
import { alexaButtons, alexaPalette } from '../model/alexaStyles';

interface AlexaButtonProps {
  kind: keyof typeof alexaButtons;
  label: string;
  onPress: () => void;
  isLoading?: boolean;
  isDisabled?: boolean;
}

export function AlexaButton({ kind, label, onPress, isLoading = false, isDisabled = false }: AlexaButtonProps) {
  const color = kind === 'dangerGhostButton' ? alexaPalette.error : alexaPalette.white;
  return (
    <CustomPressable
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{ busy: isLoading }}
      isDisabled={isLoading || isDisabled}
      onPress={onPress}
      style={[alexaButtons[kind], { minHeight: 52, paddingHorizontal: 16, opacity: isDisabled ? 0.4 : 1 }]}
    >
      {isLoading ? (
        <Spinner color={color} />
      ) : (
        <Typography variant="button_default" color={color}>
          {label}
        </Typography>
      )}
    </CustomPressable>
  );
}
