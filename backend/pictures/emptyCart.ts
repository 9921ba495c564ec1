import type { Picture } from './picture.ts';
import { mix } from './picture.ts';

export function emptyCart(colour: string): Picture {
  const shade = (share: number) => mix(colour, '#FFFFFF', share);
  return {
    width: 240,
    height: 240,
    content: `
      <circle cx="120" cy="120" r="108" fill="${shade(0.12)}"/>
      <g stroke="${colour}" stroke-width="6" stroke-linecap="round" stroke-linejoin="round">
        <path d="M76 96H186L172 150H88Z" fill="#FFFFFF"/>
        <path d="M48 76H71L92 168H170" fill="none"/>
      </g>
      <path d="M108 112L111 134M131 112V134M154 112L151 134" stroke="${shade(0.35)}" stroke-width="5" stroke-linecap="round"/>
      <path d="M112 76L106 62M132 72V56M152 76L158 62" stroke="${shade(0.6)}" stroke-width="5" stroke-linecap="round"/>
      <g fill="${colour}"><circle cx="102" cy="186" r="9"/><circle cx="160" cy="186" r="9"/></g>
    `,
  };
}
