/*
 * Draws the provider search in two forms that share a title and an outer style. In the typing form
 * the caller owns the text: it gets changes through `actionOnChange` and must pass them back as
 * `value`. The button form ignores both and only reports a press.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { SearchBar } from '@/_shared/design-system/components/input/SearchBar';
import { Typography } from '@/_shared/design-system/components/Typography';

interface SearchBoxEnergyProviderProps {
  title: string;
  /** A field to type in. Otherwise a button that looks like one. */
  isTextInput?: boolean;
  value?: string;
  /**
   * Reaches the search bar of the typing form only.
   */
  findsNothing?: boolean;
  /**
   * Runs on a press of the button, or when a touch on the typing field ends.
   */
  action?: () => void;
  actionOnChange?: (text: string) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * One shared function, so that the default handlers keep the same identity between renders.
 */
const nothing = () => {};

export function SearchBoxEnergyProvider(props: SearchBoxEnergyProviderProps) {
  const { title, isTextInput, value = '', action = nothing, actionOnChange = nothing, style } = props;
  if (isTextInput) {
    return (
      <View style={style} onTouchEnd={action}>
        <SearchBar value={value} placeholder={title} onChange={actionOnChange} findsNothing={props.findsNothing} />
      </View>
    );
  }
  return (
    <CustomPressable onPress={action} style={style}>
      <Box
        flexDirection="row"
        alignItems="center"
        gap={8}
        minHeight={48}
        paddingHorizontal={16}
        borderRadius={24}
        backgroundColorKey="kuv_sem_color_surface_high"
      >
        <IconMonochrome name="icon.common.search" />
        <Typography variant="body_md_regular">{title}</Typography>
      </Box>
    </CustomPressable>
  );
}
