import { portrait } from './people.ts';
import { mix, type Picture } from './picture.ts';

const WALLS = ['#E9C9A8', '#A9CBD9', '#C9DDB4', '#E5B9C4', '#CFC6E8', '#EADFA6', '#B9C2CC'];
const HOLDERS = ['kavita', 'rohan', 'deepa', 'imran', 'anjali'];

/** A customer's snapshot of a pack, no two numbers alike: on a shelf, or held up beside a face. */
export function reviewPhoto(pack: Picture, number: number): Picture {
  const wall = WALLS[number % WALLS.length]!;
  const tilt = ((number * 7) % 17) - 8;
  const isSelfie = number % 4 === 2;
  const scene = isSelfie
    ? `<g transform="translate(-90 80) scale(1.3)">${portrait(HOLDERS[number % HOLDERS.length]!).content.replace(/<rect[^>]*>/, '')}</g>`
    : `<path d="M0 150H600M0 300H600M150 0V450M300 0V450M450 0V450" stroke="#FFFFFF" stroke-opacity="0.45" stroke-width="5"/>
       <rect y="450" width="600" height="150" fill="${mix(wall, '#5A3B22', 0.45)}"/>`;
  const place = isSelfie ? 'translate(250 210) scale(0.62)' : `translate(${((number * 37) % 120) - 45} 20) scale(0.95)`;
  // The pack comes on a ground of its own, which has no place in a snapshot.
  const alone = pack.content.replace(/<rect width="600"[^>]*>\s*<circle[^>]*>/, '');
  return {
    width: 600,
    height: 600,
    content: `<rect width="600" height="600" fill="${wall}"/>${scene}<g transform="${place} rotate(${tilt} 300 500)">${alone}</g>`,
  };
}
