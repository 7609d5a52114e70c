import { DotLottie } from '@lottiefiles/dotlottie-web';
import { useEffect, useRef } from 'react';
import type { VectorAnimationProps } from './types';

// Serve the player's WebAssembly file ourselves; by default the library fetches it from a CDN.
DotLottie.setWasmUrl('/dotlottie/player.wasm');

/** Plays on a canvas that fills its container. */
export default function Player({ source, autoPlay, loop, cover }: VectorAnimationProps) {
  const canvas = useRef<HTMLCanvasElement>(null);

  useEffect(() => {
    if (!canvas.current) return;
    const player = new DotLottie({
      canvas: canvas.current,
      data: JSON.stringify(source),
      autoplay: autoPlay,
      loop,
      layout: { fit: cover ? 'cover' : 'contain', align: [0.5, 0.5] },
      renderConfig: { autoResize: true },
    });
    return () => player.destroy();
  }, [source, autoPlay, loop, cover]);

  return <canvas ref={canvas} style={{ display: 'block', width: '100%', height: '100%' }} />;
}
