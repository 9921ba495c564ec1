import { noop } from 'es-toolkit';
import { useEffect, useImperativeHandle, useRef } from 'react';

import type { IPlatformVideoProps } from './PlatformVideo';

/** A video without any buttons, in browsers. */
export function PlatformVideo({ ref, uri, isPaused, isMuted, isRepeated, fit, poster, ...on }: IPlatformVideoProps) {
  const video = useRef<HTMLVideoElement>(null);

  useImperativeHandle(ref, () => ({ seek: (seconds) => void (video.current!.currentTime = seconds) }), []);
  useEffect(() => {
    if (isPaused) video.current?.pause();
    // Refused when the page goes away meanwhile, and for a video with sound before the first touch of the page.
    else video.current?.play().catch(noop);
  }, [isPaused]);

  return (
    <video
      ref={video}
      src={uri}
      poster={poster || undefined}
      muted={isMuted}
      loop={isRepeated}
      playsInline
      preload="auto"
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: fit }}
      onLoadedData={on.onReadyForDisplay}
      onDurationChange={(event) => on.onLoad(event.currentTarget.duration)}
      onTimeUpdate={(event) => on.onProgress(event.currentTarget.currentTime)}
      onWaiting={() => on.onBuffer(true)}
      onCanPlay={() => on.onBuffer(false)}
      onEnded={on.onEnd}
      onError={on.onError}
    />
  );
}
