/** A drawing in SVG, without the element around it. */
export interface Picture {
  width: number;
  height: number;
  content: string;
}

/** The picture at the width asked for, its proportion kept. */
export function toSvg({ width, height, content }: Picture, shownWidth = width): string {
  const shownHeight = Math.round((shownWidth * height) / width);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${shownWidth}" height="${shownHeight}" viewBox="0 0 ${width} ${height}">${content}</svg>`;
}

const ENTITIES: Readonly<Record<string, string>> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

export const escapeText = (text: string) => text.replace(/[&<>"']/g, (character) => ENTITIES[character] ?? '');

/** `share` of the colour, the rest of `other`; both as "#RRGGBB". */
export function mix(colour: string, other: string, share: number): string {
  const channels = [1, 3, 5].map((at) => {
    const [own, added] = [colour, other].map((hex) => Number.parseInt(hex.slice(at, at + 2), 16));
    return Math.round(own! * share + added! * (1 - share));
  });
  return `#${channels.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
}
