import { useEventSwitch } from '@/actions';
import { filledText } from '@/core/shape';
import type { CtaLink } from '@/stores/appointments';
import { appendSearchParamsToURL } from '@/utils/webPage';

/** A path stays a path: the web page knows which site it is on. */
export function withSource(url: string, source: string): string | undefined {
  if (!url.startsWith('/')) return appendSearchParamsToURL(url, { source });
  return url.replace(
    /^[^#]*/,
    (path) => `${path}${path.includes('?') ? '&' : '?'}source=${encodeURIComponent(source)}`,
  );
}

/** Runs the link of a card. Its address tells the page `source`, the screen that it was opened from. */
export function useCtaLink(source?: string) {
  const { onEventSwitch } = useEventSwitch();
  return (link?: CtaLink): void => {
    if (!link?.action) return;
    const data = link.data?.appNavigationData ?? {};
    const url = filledText(data.url);
    void onEventSwitch(link.action, source && url ? { ...data, url: withSource(url, source) } : data);
  };
}
