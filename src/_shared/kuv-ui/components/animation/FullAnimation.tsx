import { DotLottieReact, setWasmUrl, type DotLottie } from '@lottiefiles/dotlottie-react';
// @ts-expect-error The bundler gives the address at which the app serves the file.
import engine from '@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm';
import { useEffect, useImperativeHandle, useState } from 'react';
import { logger } from '@/app/core/logger';
import type { AnimationViewProps } from './AnimationViewProps';
import { addressOf } from './model/AnimationData';

let loading: Promise<void> | undefined;

/**
 * By default the library downloads its WebAssembly file from a public host, even as a fallback. So our own copy is
 * passed in.
 */
async function loadEngine() {
  const answer = await fetch(engine as string);
  if (!answer.ok) throw new Error(`The animation player was refused with status ${answer.status}`);
  setWasmUrl(URL.createObjectURL(new Blob([await answer.arrayBuffer()], { type: 'application/wasm' })));
}

const loadOnce = () => (loading ??= loadEngine());

/** For browsers: plays any animation on a canvas. */
export function FullAnimation({ source, autoPlay, loop = true, isStill, onReady, ref }: AnimationViewProps) {
  const [hasEngine, setHasEngine] = useState(false);
  const [player, setPlayer] = useState<DotLottie | null>(null);

  useEffect(() => {
    loadOnce().then(
      () => setHasEngine(true),
      (error: unknown) => {
        loading = undefined;
        logger.warn('An animation cannot be played', error);
      },
    );
  }, []);

  useEffect(() => {
    if (!player) return;
    const start = () => {
      if (isStill) player.setFrame(player.totalFrames / 2);
      onReady?.();
    };
    player.addEventListener('load', start);
    return () => player.removeEventListener('load', start);
  }, [player, isStill, onReady]);

  useImperativeHandle(ref, () => ({
    play: () => player?.play(),
    pause: () => player?.pause(),
    reset: () => player?.setFrame(0),
  }));

  if (!hasEngine) return null;
  const address = addressOf(source);
  return (
    <DotLottieReact
      dotLottieRefCallback={setPlayer}
      {...(address ? { src: address } : { data: JSON.stringify(source) })}
      autoplay={autoPlay && !isStill}
      loop={loop}
      style={{ position: 'absolute', inset: 0 }}
    />
  );
}
