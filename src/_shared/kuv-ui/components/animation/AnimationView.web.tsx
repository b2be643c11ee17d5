import { useEffect, useEffectEvent, useState } from 'react';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { logger } from '@/app/core/logger';
import type { AnimationViewProps } from './AnimationViewProps';
import { DrawnAnimation } from './DrawnAnimation';
import { addressOf, type AnimationData } from './model/AnimationData';

/** It plays whatever there is, and is many times as large as the home. */
const FullAnimation = lazyPart<AnimationViewProps>(
  'FullAnimation',
  async () => (await import('./FullAnimation')).FullAnimation,
);

/** The text of an animation's file; empty for a packed one, which only the full player opens. */
async function textAt(address: string) {
  const text = await (await fetch(address)).text();
  if (text.startsWith('PK')) return '';
  if (text.startsWith('{')) return text;
  throw new Error(`No animation at ${address}`);
}

/** Plays an animation as large as its container. The app's own ones cost a browser next to nothing. */
export function AnimationView(props: AnimationViewProps) {
  const address = addressOf(props.source);
  const [file, setFile] = useState<{ text: string; data?: AnimationData }>();
  const take = useEffectEvent((text: string) => {
    // The same file may come once more, from another place. What plays goes on.
    if (text !== file?.text) setFile({ text, data: text ? (JSON.parse(text) as AnimationData) : undefined });
  });

  useEffect(() => {
    if (!address) return;
    let isWanted = true;
    textAt(address)
      .then((text) => isWanted && take(text))
      .catch((error: unknown) => logger.warn('An animation cannot be played', error));
    return () => {
      isWanted = false;
    };
  }, [address]);

  if (address && !file) return null;
  const data = address ? file?.data : (props.source as AnimationData);
  if (!data?.meta?.parts) return <FullAnimation {...props} />;
  const { parts, seconds = 1 } = data.meta;
  return <DrawnAnimation {...props} parts={parts} milliseconds={seconds * 1000} viewBox={`0 0 ${data.w} ${data.h}`} />;
}
