/*
 * Lays out a scrolling column of an optional header and the given sections, with an optional
 * button below it. The button is outside the scroll view, so it keeps its place while the sections
 * move, and both are inside the view that gives way to the keyboard.
 */
import { Children, type ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import type { ButtonRecord } from '../../model/ButtonRecord';
import { StickyBottomPanel } from '../button/StickyBottomPanel';
import { useDesignSystem } from '../DesignSystemProvider';
import { DSScrollView } from '../DSScrollView';
import { PageHeader } from './PageHeader';

interface ParameterInputProps {
  /** The sections of the page. */
  children: ReactNode;
  /**
   * Becomes the title of the PageHeader above the sections.
   */
  subtitle?: string;
  description?: string;
  /**
   * Centres the sections horizontally; otherwise they begin at the start edge.
   */
  centerContent?: boolean;
  /** A button that stays at the bottom while the sections scroll. */
  bottomStickyAction?: ButtonRecord;
  /** Lets the sections take the whole height of the page. */
  fullWith?: boolean;
}

/** The page on which a parameter is set. */
export function ParameterInput(props: ParameterInputProps) {
  const { children, subtitle, description, centerContent = false, bottomStickyAction, fullWith = false } = props;
  const { template, programDetails } = useDesignSystem().componentTkn;
  // A lone null or undefined counts as 0 and throws. Among several children, however, an empty one
  // such as false is counted too, so a list of conditions that all fail gets past this check.
  if (Children.count(children) === 0) throw new Error('One section must be present at least');
  return (
    <KeyboardAvoidingView
      behavior="height"
      style={[styles.page, { backgroundColor: template.kuv_comp_template_backgroundColor }]}
    >
      <DSScrollView
        nestedScrollEnabled
        contentContainerStyle={[
          {
            gap: programDetails.kuv_comp_programDetails_gap,
            paddingHorizontal: template.kuv_comp_template_padding,
            alignItems: centerContent ? 'center' : 'flex-start',
          },
          fullWith && styles.grows,
        ]}
      >
        {(!!subtitle || !!description) && (
          <View style={styles.header}>
            <PageHeader title={subtitle} description={description} isPageDescription />
          </View>
        )}
        {children}
      </DSScrollView>
      {bottomStickyAction && (
        <View style={{ padding: template.kuv_comp_template_padding }}>
          <StickyBottomPanel buttonPrimary={bottomStickyAction} />
        </View>
      )}
    </KeyboardAvoidingView>
  );
}

ParameterInput.displayName = 'ParameterInput';

/**
 * flexGrow stretches short content to the height of the scroll view and still lets long content
 * scroll. The header needs its full width because the container aligns its children to the start
 * or the centre, which would otherwise shrink it to its text.
 */
const styles = StyleSheet.create({ page: { flex: 1 }, grows: { flexGrow: 1 }, header: { width: '100%' } });
