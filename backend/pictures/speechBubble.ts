import type { Picture } from './picture.ts';

/** With a doctor's cross in it: the mark of the community's tab. */
export const speechBubble = (colour: string, fill: string): Picture => ({
  width: 96,
  height: 96,
  content: `
    <g stroke-width="7" stroke-linejoin="round" stroke-linecap="round">
      <path d="M24 14H72Q84 14 84 26V58Q84 70 72 70H44L26 84V70H24Q12 70 12 58V26Q12 14 24 14Z" fill="${fill}" stroke="${colour}"/>
      <path d="M48 30V54M36 42H60" stroke="${fill === 'none' ? colour : '#FFFFFF'}"/>
    </g>
  `,
});
