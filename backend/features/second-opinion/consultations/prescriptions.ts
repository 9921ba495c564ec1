/*
 * Makes the addresses of prescription files and draws the files when they are asked for. Only the
 * path is stored on the consultation: the route finds the record by it, checks that nothing is
 * open, and builds a PDF or an SVG page from the record's current data. The text lines and the
 * summary's product list both come from prescribedProducts, so they name the same products.
 */
import { type Brand, BRANDS } from '../../../data/brands.ts';
import { PRODUCTS } from '../../../data/products.ts';
import { pdfOf } from '../../../pdf.ts';
import { escapeText, type Picture, toSvg } from '../../../pictures/picture.ts';
import type { Feature } from '../../../site.ts';
import { type Consultation, consultationsOf } from './consultationRecords.ts';

/** A phone's download manager brings no login along, so a file's address is all that guards it. */
const newFolder = () => `/so/prescriptions/${crypto.randomUUID()}`;

export const newPrescriptionPdf = (): string => `${newFolder()}/prescription.pdf`;

/**
 * The pages share one folder: for 3 pages the paths end in page-1.svg, page-2.svg and page-3.svg.
 */
export function newPrescriptionPictures(pages: number): string[] {
  const folder = newFolder();
  return Array.from({ length: pages }, (_, page) => `${folder}/page-${page + 1}.svg`);
}

/**
 * At most three products, in catalogue order, and none unless hasProducts is set. The choice is
 * made anew on each call, so it follows the stock.
 */
export const prescribedProducts = ({ prescription }: Consultation, brand: Brand) =>
  prescription?.hasProducts
    ? PRODUCTS[brand]
        .filter((it) => it.stock > 0 && !it.isRx && !it.isDiscontinued && it.family === it.urlKey)
        .slice(0, 3)
    : [];

const linesOf = (consultation: Consultation, brand: Brand) => [
  `${consultation.doctor.name}, ${consultation.doctor.qualifications.join(', ')}`,
  `Patient: ${consultation.patient.name}, ${consultation.patient.age} years`,
  `Date: ${consultation.createdAt.toLocaleDateString('en-IN', { dateStyle: 'long' })}`,
  '',
  ...prescribedProducts(consultation, brand).map(({ title }) => title),
  'Drink enough water, and sleep seven hours.',
  'Write to me again in four weeks.',
];

function pictureOf(heading: string, lines: readonly string[], colour: string): Picture {
  const written = lines.map((line, row) => `<text x="36" y="${110 + row * 26}">${escapeText(line)}</text>`);
  return {
    width: 420,
    height: 595,
    content: `<rect width="420" height="595" fill="#FFFDF7"/>
      <g font-family="Helvetica, Arial, sans-serif" font-size="15" fill="#222222">
        <text x="36" y="64" font-size="22" font-weight="700" fill="${colour}">${heading}</text>${written.join('')}
      </g>`,
  };
}

export const prescriptions: Feature = (site) => {
  const { brand, pages } = site;
  pages.get('/so/prescriptions/:folder/:file', (c) => {
    const { path } = c.req;
    const consultation = consultationsOf(site).withFile(path);
    if (!consultation) return c.notFound();
    // The lock is read from the record on each request, so the same address works as soon as the
    // open amount is settled.
    if (consultation.open > 0) return c.text('Please complete the payment first.', 402);
    const lines = linesOf(consultation, brand);
    // withFile has matched the path to the PDF or to a picture. If it isn't among the pictures,
    // indexOf gives -1 and page becomes 0, which means the PDF.
    const page = (consultation.prescription?.pictures ?? []).indexOf(path) + 1;
    if (page === 0) return c.body(pdfOf('Prescription', lines), 200, { 'content-type': 'application/pdf' });
    const picture = pictureOf(`Prescription, page ${page}`, lines, BRANDS[brand].colour);
    return c.body(toSvg(picture), 200, { 'content-type': 'image/svg+xml' });
  });
};
