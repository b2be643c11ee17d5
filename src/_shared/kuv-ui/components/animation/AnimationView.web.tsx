import { useEffect, useEffectEvent, useState } from 'react';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { logger } from '@/app/core/logger';
import type { AnimationViewProps } from './AnimationViewProps';
import { DrawnAnimation } from './DrawnAnimation';
import { addressOf, type AnimationData } from './model/AnimationData';

/** Plays every format, but its code is many times as large as the home's. */
const FullAnimation = lazyPart<AnimationViewProps>(
  'FullAnimation',
  async () => (await import('./FullAnimation')).FullAnimation,
);

/** The content of an animation's JSON file; empty for a compressed one, which only the full player can open. */
async function textAt(address: string) {
  const text = await (await fetch(address)).text();
  if (text.startsWith('PK')) return '';
  if (text.startsWith('{')) return text;
  throw new Error(`No animation at ${address}`);
}

/** Plays an animation as large as its container. The app's own animations don't need the large player. */
export function AnimationView(props: AnimationViewProps) {
  const address = addressOf(props.source);
  const [file, setFile] = useState<{ text: string; data?: AnimationData }>();
  const take = useEffectEvent((text: string) => {
    // The same file may arrive again, first from the cache and then from the network. The animation isn't restarted
    // then.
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
