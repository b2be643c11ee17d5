import { Children, cloneElement, isValidElement, useState, type ReactNode } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { MoreLink } from '@/_shared/design-system/components/button/MoreLink';
import { Typography } from '@/_shared/design-system/components/Typography';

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
    <Box gap={4}>
      <Box onLayout={measure} gap={4}>
        {Children.map(text, (child) => {
          if (!isValidElement<{ numberOfLines?: number }>(child)) return child;
          const lines = child.props.numberOfLines ?? (text === children ? undefined : numberOfLines);
          return cloneElement(child, { numberOfLines: isFolded ? lines : undefined });
        })}
      </Box>
      {hasMore && <MoreLink isUnfolded={isUnfolded} onChange={setIsUnfolded} />}
    </Box>
  );
}
