/*
 * Builds the light tokens once and checks them as a whole: that each component token resolves to a
 * real value, that key spellings stay stable, and that text colours stand out from their grounds.
 * The dark mode isn't covered here.
 */
import { expect, test } from 'vitest';
import { createDesignTokens } from './createDesignTokens';

const { semanticTkn, componentTkn } = createDesignTokens('light');

test('every component token has a value', () => {
  // Object.values reads the getters, which makes every lazy family compute its values.
  const values = Object.values(componentTkn).flatMap((family) => Object.values(family));
  // Adding or removing a family changes this number, so adapt it then.
  expect(Object.keys(componentTkn)).toHaveLength(52);
  // Any other value is the name of a token that no longer exists.
  expect(values.filter((value) => !/^(\d+|#[\dA-F]{6,8}|transparent)$/.test(String(value)))).toEqual([]);
});

// Some prefixes differ from the family's name or are spelt oddly; callers use these exact strings,
// so a tidied key would break them.
test('keys keep the spellings that callers know', () => {
  expect({
    ...componentTkn.toggle,
    ...componentTkn.maintenanceCard,
    ...componentTkn.searchBar,
    ...componentTkn.floatingActionButton,
    ...componentTkn.troublshootingModal,
    ...componentTkn.bottomSheetPersistent,
  }).toMatchObject({
    kuv_comp_toggle_thumb_dafault: '#FFFFFF',
    kuv_comp_MaintenanceCard_minWidth: 285,
    kuv_comp_searchView_minWidth: 328,
    kuv_comp_fab_icon: 32,
    kuv_comp_troubleshootingModal_serialNumber_gap: 8,
    kuv_comp_bottomSheetPersistent_header_height: 76,
  });
  expect(semanticTkn.colors).toMatchObject({
    kuv_sem_color_surface_low: '#F4F3EF',
    kuv_sem_color_elevation_scrim: '#000000A6',
    kuv_sem_color_widgets_1Light: '#F6C6D5',
  });
});

/** The contrast ratio of a text and its background, as WCAG defines it. */
function contrast(first: string, second: string) {
  const luminance = (color: string) => {
    // The offsets skip the "#" and read red, green and blue; an alpha part after them would be
    // ignored.
    const [r, g, b] = [1, 3, 5].map((at) => {
      const part = parseInt(color.slice(at, at + 2), 16) / 255;
      return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
    });
    return 0.2126 * r! + 0.7152 * g! + 0.0722 * b!;
  };
  // Sorting puts the darker one first, so the order of the arguments doesn't matter and the ratio
  // is at least 1. Black and white give 1.05 / 0.05 = 21.
  const [dark, light] = [luminance(first), luminance(second)].sort((a, b) => a - b);
  return (light! + 0.05) / (dark! + 0.05);
}

test.each([
  ['onSurface_primary', 'surface_high'],
  ['onSurface_secondary', 'surface_low'],
  ['onSurface_secondary', 'indicator_tertiary'],
  ['onAccent_primary', 'accent_primary'],
  ['onIndicator_tertiary', 'indicator_tertiary'],
  ['accent_primary', 'surface_low'],
  ['state_error', 'surface_low'],
  ['state_onErrorContainer', 'state_errorContainer'],
  ['state_onWarningContainer', 'state_warningContainer'],
  ['state_onSuccessContainer', 'state_successContainer'],
  ['theme_onEco', 'theme_eco'],
  ['theme_onFavorite', 'theme_favorite'],
  ['theme_onRapid', 'theme_rapid'],
] as const)('%s can be read on %s', (text, ground) => {
  const { colors } = semanticTkn;
  // WCAG level AA asks for 4.5 for text of normal size.
  expect(contrast(colors[`kuv_sem_color_${text}`], colors[`kuv_sem_color_${ground}`])).toBeGreaterThan(4.5);
});
