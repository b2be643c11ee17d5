/*
 * Lays out one page of a tutorial: the visual on top, then title, description, suggestion,
 * checkbox and the page's own children. The content comes from `page`, while `options` holds what
 * `Tutorial` applies to all its pages alike, so a suggestion or a checkbox recurs on each page
 * that has texts.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { Checkbox } from '@/_shared/design-system/components/input/Checkbox';
import { Typography } from '@/_shared/design-system/components/Typography';
import { IconChar } from '@/_shared/kuv-ui/components/visuals/IconChar';
import { TypedText } from '@/_shared/kuv-ui/components/visuals/TypedText';
import { translate } from '@/app/core/translate';
import type { TutorialPage } from './model/TutorialPage';
import type { TutorialPageOptions } from './model/TutorialProps';
import { hasVisual, VisualView } from './VisualView';

/**
 * The limit for a description without its own `descriptionMaxLines`; 0 counts as not given.
 */
const DESCRIPTION_LINES = 7;

/**
 * A text needs at least two characters to count. So '' or a single space shows nothing, unless
 * `suggestion` is set, which then brings the bad weather text. A longer text is shown even without
 * `suggestion`.
 */
function Suggestion({ suggestion, suggestionText = '', suggestionIcon = 'tips' }: TutorialPageOptions) {
  const hasText = suggestionText.length > 1;
  if (!hasText && !suggestion) return null;
  return (
    <Box style={styles.suggestion} backgroundColorKey="kuv_sem_color_surface_low">
      <IconChar iconName={suggestionIcon} style={styles.suggestionIcon} />
      <Typography variant="body_sm_regular" style={styles.suggestionText}>
        {hasText ? suggestionText : translate('WASHING_CMD&CTRL.SCHEDULE_CYCLE_WEATHER.BAD_WEATHER_TIPS')}
      </Typography>
    </Box>
  );
}

/**
 * The action decides whether there's a checkbox at all; a text or a value alone doesn't show one.
 * The tick follows `checkboxValue`, so the caller has to change that in `checkboxAction`, which
 * gets no arguments.
 */
function Choice({ checkboxAction, checkboxText, checkboxValue, ...options }: TutorialPageOptions) {
  if (!checkboxAction) return null;
  return (
    <View style={[options.checkboxContainerStyle, options.checkboxContentContainerStyle, options.checkboxStyle]}>
      <Checkbox
        label={<Text style={options.checkboxTitleStyle}>{checkboxText}</Text>}
        accessibilityLabel={checkboxText}
        isSelected={checkboxValue}
        onPress={() => checkboxAction()}
      />
    </View>
  );
}

/**
 * Suggestion, checkbox and children belong to the block of texts: a page with neither title nor
 * description shows just its visual. An illustration goes without the fixed frame height, which
 * applies to pictures and animations.
 */
export function TutorialPageView({ page, options }: { page: TutorialPage; options: TutorialPageOptions }) {
  const { title, description, children, illustrationName } = page;
  return (
    <View style={styles.page}>
      {hasVisual(page) && (
        <View style={[!illustrationName && styles.frame, options.imageContainerStyle]}>
          <View style={[styles.picture, options.imageStyle]}>
            <VisualView visual={page} resizeMode={options.resizeMode} />
          </View>
        </View>
      )}
      {!!(title || description) && (
        <View style={[styles.texts, options.textContainerStyle]}>
          {!!title && (
            <TypedText
              type="DESCRIPTION_BOLD"
              accessibilityRole="header"
              numberOfLines={options.titleMaxLines}
              style={[styles.centred, styles.title, options.titleStyle]}
            >
              {title}
            </TypedText>
          )}
          {!!description && (
            <TypedText
              type="DESCRIPTION"
              numberOfLines={options.descriptionMaxLines || DESCRIPTION_LINES}
              style={[styles.centred, options.descriptionStyle]}
            >
              {description}
            </TypedText>
          )}
          <Suggestion {...options} />
          <Choice {...options} />
          {children}
        </View>
      )}
    </View>
  );
}

/**
 * `picture` grows to the height of `frame`, which gives an animation sized in percentages
 * something to fill. `suggestionText` takes the width beside the icon, so that long texts wrap
 * there.
 */
const styles = StyleSheet.create({
  page: { gap: 16 },
  frame: { height: 190 },
  picture: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  texts: { gap: 8, alignSelf: 'center', width: '100%' },
  centred: { textAlign: 'center' },
  title: { fontSize: 20, lineHeight: 26 },
  suggestion: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 12 },
  suggestionIcon: { fontSize: 24 },
  suggestionText: { flex: 1 },
});
