import { StyleSheet, TextInput, View } from 'react-native';
import { translate } from '@/app/core/translate';
import { IconButton } from '../button/IconButton';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { useFont } from '../useFont';

export interface SearchBarProps {
  value: string;
  onChange: (text: string) => void;
  /** What is searched; also read out. */
  placeholder: string;
  onSubmit?: () => void;
  onFocus?: () => void;
  autoFocus?: boolean;
  testID?: string;
}

export function SearchBar({ value, onChange, placeholder, onSubmit, onFocus, autoFocus, testID }: SearchBarProps) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  const { colors } = semanticTkn;
  const { searchBar } = componentTkn;
  const { fontFamily, fontSize } = useFont({ variant: 'body_md_regular' });
  const padding = searchBar.kuv_comp_searchView_searchBar_padding;

  return (
    <View
      accessibilityRole="search"
      style={[
        styles.bar,
        {
          gap: searchBar.kuv_comp_searchView_searchBar_gap,
          paddingStart: padding,
          minHeight: searchBar.kuv_comp_searchView_searchBar_trailingIcon_targetArea,
          borderRadius: searchBar.kuv_comp_searchView_searchBar_cornerRadius,
          backgroundColor: searchBar.kuv_comp_searchView_searchBar_background,
          borderColor: colors.kuv_sem_color_stroke_outline_secondary,
        },
      ]}
    >
      <IconMonochrome name="icon.common.search" colorKey="kuv_sem_color_onSurface_secondary" />
      <TextInput
        value={value}
        onChangeText={onChange}
        onSubmitEditing={onSubmit}
        onFocus={onFocus}
        placeholder={placeholder}
        placeholderTextColor={colors.kuv_sem_color_onSurface_secondary}
        accessibilityLabel={placeholder}
        autoFocus={autoFocus}
        testID={testID}
        autoCorrect={false}
        returnKeyType="search"
        allowFontScaling={false}
        style={[styles.input, { fontFamily, fontSize, color: colors.kuv_sem_color_onSurface_primary }]}
      />
      {value !== '' && (
        <IconButton
          iconMonochromeName="icon.common.cancel"
          accessibilityLabel={translate('DS.ACCESSIBILITY.CLEAR')}
          color={colors.kuv_sem_color_onSurface_secondary}
          onPress={() => onChange('')}
        />
      )}
    </View>
  );
}

SearchBar.displayName = 'SearchBar';

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', borderWidth: 1 },
  input: { flex: 1, minWidth: 0, alignSelf: 'stretch', paddingHorizontal: 4, outlineWidth: 0 },
});
