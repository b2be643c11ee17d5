import type { ComponentRef } from 'react';
import { Platform, StyleSheet, TextInput, View } from 'react-native';
import { Spoken } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { IconButton } from '../button/IconButton';
import { CustomPressable } from '../CustomPressable';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { Typography } from '../Typography';
import { useFont } from '../useFont';

/** Whether a field in use brings up a keyboard that covers part of the page. */
const HAS_SCREEN_KEYBOARD = Platform.OS !== 'web' || (globalThis.navigator?.maxTouchPoints ?? 0) > 0;

export interface SearchBarProps {
  value: string;
  onChange: (text: string) => void;
  /** What is searched; also read out. */
  placeholder: string;
  /** Has screen readers tell at once that the text has no results. */
  findsNothing?: boolean;
  onSubmit?: () => void;
  /** False keeps the screen's keyboard open after `onSubmit`, for adding one thing after the other. */
  blurOnSubmit?: boolean;
  onFocus?: () => void;
  /** Opens the search elsewhere: the field is then a button, as merely tabbing past it must not open anything. */
  onOpen?: () => void;
  onEscape?: () => void;
  autoFocus?: boolean;
  testID?: string;
}

const takeFocus = (view: ComponentRef<typeof View> | null) => view?.focus();

export function SearchBar(props: SearchBarProps) {
  const { value, onChange, placeholder, onSubmit, onFocus, onOpen, onEscape, autoFocus, testID } = props;
  const { colors } = useDesignSystem().semanticTkn;
  const { searchBar } = useDesignSystem().componentTkn;
  const { fontFamily, fontSize } = useFont({ variant: 'body_md_regular' });
  const padding = searchBar.kuv_comp_searchView_searchBar_padding;
  const result = props.findsNothing && value.trim() ? translate('DS.ACCESSIBILITY.NOTHING_FOUND') : undefined;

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
      {onOpen ? (
        <CustomPressable
          onPress={onOpen}
          ref={autoFocus ? takeFocus : undefined}
          testID={testID}
          style={[styles.input, styles.opener]}
        >
          <Typography variant="body_md_regular" color={colors.kuv_sem_color_onSurface_secondary} numberOfLines={1}>
            {placeholder}
          </Typography>
        </CustomPressable>
      ) : (
        <TextInput
          value={value}
          onChangeText={onChange}
          onSubmitEditing={onSubmit}
          blurOnSubmit={HAS_SCREEN_KEYBOARD && props.blurOnSubmit}
          onFocus={onFocus}
          onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Escape' && onEscape?.()}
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
      )}
      {value !== '' && (
        <IconButton
          iconMonochromeName="icon.common.cancel"
          accessibilityLabel={translate('DS.ACCESSIBILITY.CLEAR')}
          color={colors.kuv_sem_color_onSurface_secondary}
          onPress={() => onChange('')}
        />
      )}
      {/* Here, as browsers only read out a status that was there before its text. The page shows its own. */}
      <Spoken role="status" text={result} style={styles.unseen}>
        {result && <Typography variant="body_md_regular">{result}</Typography>}
      </Spoken>
    </View>
  );
}

SearchBar.displayName = 'SearchBar';

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', borderWidth: 1 },
  input: { flex: 1, minWidth: 0, alignSelf: 'stretch', paddingHorizontal: 4, outlineWidth: 0 },
  opener: { justifyContent: 'center' },
  unseen: { position: 'absolute', opacity: 0, pointerEvents: 'none' },
});
