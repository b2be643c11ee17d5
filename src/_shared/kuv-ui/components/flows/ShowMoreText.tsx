import { Children, cloneElement, isValidElement, useState, type ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';

interface ShowMoreTextProps {
  /** A text, or text elements whose `numberOfLines` applies while they are collapsed. */
  children?: ReactNode;
  /** The number of lines of a plain text while it's collapsed. */
  numberOfLines?: number;
}

interface Size {
  width: number;
  height: number;
}

/** Texts that show their beginning, and the rest when asked. */
export function ShowMoreText({ children, numberOfLines = 3 }: ShowMoreTextProps) {
  const [isUnfolded, setIsUnfolded] = useState(false);
  /** The size of the full texts. It's measured first, and again when the width changes. */
  const [whole, setWhole] = useState<Size>();
  const [foldedHeight, setFoldedHeight] = useState(Infinity);
  const isFolded = !isUnfolded && whole !== undefined;

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    if (!isFolded) return setWhole({ width, height });
    return whole.width === width ? setFoldedHeight(height) : setWhole(undefined);
  };

  const text = typeof children === 'string' ? <Typography variant="body_md_regular">{children}</Typography> : children;
  const hasMore = isUnfolded || (whole?.height ?? 0) > foldedHeight + 1;
  return (
    <View style={styles.block}>
      <View onLayout={measure} style={styles.texts}>
        {Children.map(text, (child) => {
          if (!isValidElement<{ numberOfLines?: number }>(child)) return child;
          const lines = child.props.numberOfLines ?? (text === children ? undefined : numberOfLines);
          return cloneElement(child, { numberOfLines: isFolded ? lines : undefined });
        })}
      </View>
      {hasMore && (
        <View style={styles.link}>
          <LinkButton
            label={translate(isUnfolded ? 'DS.GENERAL.SHOW_LESS' : 'DS.GENERAL.SHOW_MORE')}
            onPress={() => setIsUnfolded(!isUnfolded)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 4 }, texts: { gap: 4 }, link: { alignItems: 'flex-start' } });
