import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';

import type { IWebViewProps } from './types';

type OpenPage = Window & { eval: (script: string) => void; navigation?: { canGoBack: boolean; back: () => void } };

/** A browser lets the app into a page of its own origin only. */
function openPageOf(frame: HTMLIFrameElement | null): OpenPage | undefined {
  return frame?.contentDocument ? (frame.contentWindow as OpenPage) : undefined;
}

/** A frame would run a "javascript:" address as the app itself, with all that the app has stored. */
function frameAddress(uri: string): string {
  const address = URL.parse(uri);
  return address && /^https?:$/.test(address.protocol) ? address.href : 'about:blank';
}

/** A frame that fills its parent. Its page talks to the app by `parent.postMessage`. */
export function WebView(props: IWebViewProps) {
  const address = frameAddress(props.source.uri);
  // A frame that is given another address would add a step to the browser's history.
  return <Frame key={address} address={address} {...props} />;
}

function Frame({
  ref,
  address,
  injectedJavaScript = '',
  onLoadEnd,
  onMessage,
  onNavigationStateChange,
}: IWebViewProps & { address: string }) {
  const frame = useRef<HTMLIFrameElement>(null);

  useImperativeHandle(
    ref,
    () => ({
      goBack: () => openPageOf(frame.current)?.navigation?.back(),
      postMessage(text) {
        // Where a closed page has gone on to another site unseen, the browser delivers nothing.
        const { origin } = new URL(openPageOf(frame.current)?.location.href ?? address);
        if (origin !== 'null') frame.current?.contentWindow?.postMessage(text, origin);
      },
      injectJavaScript: (script) => openPageOf(frame.current)?.eval(script),
    }),
    [address],
  );

  function tellPage(): string {
    const page = openPageOf(frame.current);
    const url = page?.location.href ?? address;
    onNavigationStateChange?.({ url, canGoBack: page?.navigation?.canGoBack ?? false });
    return url;
  }

  function finishLoading(): void {
    openPageOf(frame.current)?.eval(injectedJavaScript);
    const url = tellPage();
    onLoadEnd?.({ nativeEvent: { url } });
  }

  const hear = useEffectEvent(({ source, origin, data }: MessageEvent<unknown>) => {
    if (!source || source !== frame.current?.contentWindow || typeof data !== 'string') return;
    // A page may speak before it has finished loading.
    tellPage();
    onMessage?.({ nativeEvent: { url: origin, data } });
  });
  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => hear(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <iframe
      ref={frame}
      src={address}
      title="Web page"
      data-testid="webView"
      allow="autoplay; fullscreen; camera"
      // All but leading the whole window away from the app.
      sandbox="allow-scripts allow-same-origin allow-forms allow-modals allow-popups allow-downloads"
      referrerPolicy="no-referrer"
      style={{ flex: 1, width: '100%', minHeight: 0, border: 0 }}
      onLoad={finishLoading}
    />
  );
}
