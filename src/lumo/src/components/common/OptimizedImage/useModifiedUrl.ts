import { useMemo } from 'react';

/** Pixels to ask the image host for, by the share of the screen that a picture fills. */
const viewWidthMappings = { SMALL: 200, THIRD: 400, HALF: 600, FULL: 1080 };
const OTHER_WIDTH = 800;

export type ViewWidth = keyof typeof viewWidthMappings;

function modifiedUrl(address?: string | null, viewWidth?: ViewWidth): string | undefined {
  if (!address) return undefined;
  let url: URL;
  try {
    url = new URL(address);
  } catch {
    return undefined;
  }
  // A picture of the phone's own (a photo just taken) has no host to ask, and an added parameter can break its address.
  const isRemote = url.protocol === 'https:' || url.protocol === 'http:';
  if (isRemote && url.searchParams.get('tl') !== '1') {
    url.searchParams.set('tr', `w-${(viewWidth && viewWidthMappings[viewWidth]) ?? OTHER_WIDTH}`);
  }
  return url.href;
}

/** The address of a copy no wider than the picture is shown; nothing when `address` is no absolute address. */
export function useModifiedUrl(address?: string | null, viewWidth?: ViewWidth): string | undefined {
  // By hand: the compiler passes over a hook that calls no other.
  return useMemo(() => modifiedUrl(address, viewWidth), [address, viewWidth]);
}
