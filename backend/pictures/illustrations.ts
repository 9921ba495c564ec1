/*
 * Composes the larger scenes and a few signs as SVG markup. The three scenes take one colour, have
 * it split into four tones and paint their shapes with these plus a fixed warm accent. Shapes are
 * painted in the order of the markup, so the order is also the depth: moving an element can hide
 * it or what lies behind it. The checkout badge and the warning sign have fixed colours, and the
 * person takes both outline and fill from the caller.
 */
import type { Picture } from './picture.ts';
import { mix } from './picture.ts';

/**
 * The accent isn't mixed with the colour passed in, so it looks the same beside any brand. The
 * scenes and the checkout badge share it, and a change here shows in all of them.
 */
const SUN = '#F6B85C';

/**
 * Gives the colour itself and three steps towards white. The share is the part of the colour that
 * is kept, so a smaller number means a lighter tone: a channel of 55 becomes 131 for mid, 195 for
 * soft and 235 for pale. The colour must be written as "#RRGGBB", because mix reads two digits at
 * fixed places.
 */
function shadesOf(colour: string) {
  const shade = (share: number) => mix(colour, '#FFFFFF', share);
  return { deep: colour, mid: shade(0.62), soft: shade(0.3), pale: shade(0.1) };
}

/** A phone that receives something new. */
export function update(colour: string): Picture {
  // The phone is centred on x = 240, half the width: its body runs from 160 to 320 and its screen
  // from 170 to 310. The circles, the bars and the button share that axis, so a change to one x
  // needs a matching width. The two white cards come after the phone and stand free on either side
  // of it, each followed by the sign drawn on it.
  const { deep, mid, soft, pale } = shadesOf(colour);
  return {
    width: 480,
    height: 400,
    content: `
      <path d="M66 214C50 120 130 44 236 40C350 36 440 104 430 212C422 306 346 352 236 352C140 352 80 300 66 214Z" fill="${pale}"/>
      <ellipse cx="240" cy="366" rx="128" ry="9" fill="${soft}" fill-opacity="0.6"/>
      <rect x="160" y="48" width="160" height="312" rx="28" fill="${deep}"/>
      <rect x="170" y="58" width="140" height="292" rx="19" fill="#FFFFFF"/>
      <rect x="216" y="67" width="48" height="9" rx="4.5" fill="${deep}"/>
      <circle cx="240" cy="164" r="48" fill="${soft}"/>
      <circle cx="240" cy="164" r="36" fill="${deep}"/>
      <path d="M240 181V148M225 162L240 147L255 162" fill="none" stroke="#FFFFFF" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"/>
      <rect x="192" y="236" width="96" height="10" rx="5" fill="${mid}"/>
      <rect x="206" y="256" width="68" height="8" rx="4" fill="${soft}"/>
      <rect x="192" y="296" width="96" height="28" rx="14" fill="${SUN}"/>
      <rect x="56" y="136" width="84" height="62" rx="14" fill="#FFFFFF" stroke="${soft}" stroke-width="2"/>
      <path d="M98 181C70 164 80 149 90 151C95 152 98 158 98 158C98 158 101 152 106 151C116 149 126 164 98 181Z" fill="${SUN}"/>
      <rect x="340" y="212" width="92" height="62" rx="14" fill="#FFFFFF" stroke="${soft}" stroke-width="2"/>
      <path d="M356 244H370L377 228L388 258L395 244H416" fill="none" stroke="${mid}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>
      <path d="M370 92C372 106 376 110 390 112C376 114 372 118 370 132C368 118 364 114 350 112C364 110 368 106 370 92Z" fill="${SUN}"/>
      <path d="M112 266C113 275 116 278 125 279C116 280 113 283 112 292C111 283 108 280 99 279C108 278 111 275 112 266Z" fill="${mid}"/>
    `,
  };
}

/** A signpost at a fork: the page that was looked for isn't here. */
export function lostWay(colour: string): Picture {
  // The scene is built from back to front: pale ground, sun, cloud, far hills, near hill, then the
  // trail and the signpost. The trail is one curve with dashes of 1 and gaps of 15. Round ends add
  // 3.5 on both sides of a dash, so it shows as dots about 8 long, one for every 16 units. The
  // post precedes its two boards, so that they cover it; the upper one points right, the lower one
  // left.
  const { deep, mid, soft, pale } = shadesOf(colour);
  return {
    width: 480,
    height: 360,
    content: `
      <path d="M50 200C44 106 130 36 240 34C352 32 440 108 432 204C430 232 424 262 410 286H74C60 260 52 230 50 200Z" fill="${pale}"/>
      <circle cx="342" cy="110" r="27" fill="${SUN}"/>
      <path d="M92 132A15 15 0 0 1 107 116A20 20 0 0 1 145 118A13 13 0 0 1 148 144H102A12 12 0 0 1 92 132Z" fill="#FFFFFF"/>
      <path d="M54 234C110 186 170 190 226 226C288 184 360 176 429 234C426 254 416 270 410 286H74C64 270 57 252 54 234Z" fill="${soft}"/>
      <path d="M36 300C110 236 330 226 446 300C450 320 430 330 240 330C50 330 32 320 36 300Z" fill="${mid}"/>
      <path d="M213 318C217 300 204 292 176 284C150 277 146 266 160 256" fill="none" stroke="#FFFFFF" stroke-width="7" stroke-linecap="round" stroke-dasharray="1 15"/>
      <path d="M160 249C146 232 142 226 142 217A18 18 0 0 1 178 217C178 226 174 232 160 249Z" fill="${SUN}"/>
      <circle cx="160" cy="217" r="7" fill="#FFFFFF"/>
      <rect x="257" y="92" width="12" height="212" rx="6" fill="${deep}"/>
      <path d="M222 112H322L342 131L322 150H222A6 6 0 0 1 216 144V118A6 6 0 0 1 222 112Z" fill="${deep}"/>
      <path d="M304 164H214L194 183L214 202H304A6 6 0 0 0 310 196V170A6 6 0 0 0 304 164Z" fill="#FFFFFF" stroke="${deep}" stroke-width="4" stroke-linejoin="round"/>
      <path d="M238 131H290M222 183H282" fill="none" stroke-width="6" stroke-linecap="round" stroke="${soft}"/>
      <path d="M336 304C334 288 340 276 352 268C356 282 352 296 336 304ZM336 304C322 300 314 290 314 278C328 280 336 290 336 304Z" fill="${deep}"/>
    `,
  };
}

/** The banner of the login: a phone that knows its owner. */
export function welcome(colour: string): Picture {
  // The phone starts at y = 44 and is 300 high, so it ends at 344 and runs out of the frame of 300
  // on purpose of the layout: its lower edge isn't seen. Both circles behind it are see-through,
  // and where the inner one lies over the outer one the tone covers about 0.84 of the ground (1 -
  // 0.55 * 0.3). The four boxes are 20 wide and 27 apart, with a dot in the middle of each: the
  // first box starts at 324, its dot is at 334.
  const { deep, mid, soft, pale } = shadesOf(colour);
  return {
    width: 750,
    height: 300,
    content: `
      <rect width="750" height="300" fill="${pale}"/>
      <circle cx="375" cy="196" r="172" fill="${soft}" fill-opacity="0.45"/>
      <circle cx="375" cy="196" r="122" fill="${soft}" fill-opacity="0.7"/>
      <rect x="299" y="44" width="152" height="300" rx="26" fill="${deep}"/>
      <rect x="308" y="53" width="134" height="290" rx="18" fill="#FFFFFF"/>
      <rect x="352" y="62" width="46" height="8" rx="4" fill="${deep}"/>
      <path d="M375 92L416 106V140C416 166 399 184 375 194C351 184 334 166 334 140V106Z" fill="${deep}"/>
      <path d="M357 143L370 156L394 130" fill="none" stroke="#FFFFFF" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/>
      <g fill="${pale}" stroke="${mid}" stroke-width="2"><rect x="324" y="214" width="20" height="26" rx="6"/><rect x="351" y="214" width="20" height="26" rx="6"/><rect x="378" y="214" width="20" height="26" rx="6"/><rect x="405" y="214" width="20" height="26" rx="6"/></g>
      <g fill="${deep}"><circle cx="334" cy="227" r="4"/><circle cx="361" cy="227" r="4"/><circle cx="388" cy="227" r="4"/><circle cx="415" cy="227" r="4"/></g>
      <rect x="324" y="258" width="101" height="24" rx="12" fill="${SUN}"/>
      <path d="M132 78H226A14 14 0 0 1 240 92V128A14 14 0 0 1 226 142H172L152 160V142H132A14 14 0 0 1 118 128V92A14 14 0 0 1 132 78Z" fill="#FFFFFF" stroke="${soft}" stroke-width="2"/>
      <rect x="138" y="98" width="82" height="8" rx="4" fill="${mid}"/>
      <rect x="138" y="115" width="52" height="8" rx="4" fill="${soft}"/>
      <circle cx="572" cy="128" r="38" fill="#FFFFFF" stroke="${soft}" stroke-width="2"/>
      <path d="M572 149C546 133 554 114 563 116C569 117 572 124 572 124C572 124 575 117 581 116C590 114 598 133 572 149Z" fill="${SUN}"/>
      <path d="M640 300C632 256 644 226 676 206C686 244 676 280 640 300ZM640 300C606 290 588 270 586 240C622 244 640 266 640 300Z" fill="${mid}"/>
      <path d="M110 300C118 262 108 236 80 218C71 252 80 282 110 300ZM110 300C140 292 155 274 157 248C126 251 111 270 110 300Z" fill="${mid}"/>
      <path d="M488 70C490 80 493 83 503 85C493 87 490 90 488 100C486 90 483 87 473 85C483 83 486 80 488 70Z" fill="${SUN}"/>
    `,
  };
}

/** The badge of the checkout service. */
export const checkoutBadge = (): Picture => ({
  width: 96,
  height: 96,
  content: `
    <rect width="96" height="96" rx="24" fill="#1F3A5F"/>
    <path d="M54 16L26 54H45L40 80L70 40H50Z" fill="${SUN}" stroke="${SUN}" stroke-width="4" stroke-linejoin="round"/>
  `,
});

/** The tab of the customer's own page. */
export const person = (colour: string, fill: string): Picture => ({
  width: 96,
  height: 96,
  content: `
    <g fill="${fill}" stroke="${colour}" stroke-width="7" stroke-linejoin="round">
      <circle cx="48" cy="31" r="17"/>
      <path d="M16 82C16 66 30 58 48 58S80 66 80 82Z"/>
    </g>
  `,
});

/**
 * The triangle has a stroke of its own colour, 10 wide with round joins, which rounds the corners
 * and makes the shape 5 larger all round. The dot of the exclamation mark is a line of 0.1 whose
 * round ends make it 7 wide; with butt ends it would all but vanish.
 */
export const warningSign = (): Picture => ({
  width: 112,
  height: 112,
  content: `
    <circle cx="56" cy="56" r="54" fill="#FFF3DC"/>
    <path d="M56 28L85 78H27Z" fill="#F2A93B" stroke="#F2A93B" stroke-width="10" stroke-linejoin="round"/>
    <path d="M56 44V60M56 71V71.1" stroke="#FFFFFF" stroke-width="7" stroke-linecap="round"/>
  `,
});
