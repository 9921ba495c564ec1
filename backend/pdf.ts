/** The standard font knows little else. */
const asString = (line: string) => `(${line.replaceAll(/[^ -~]/g, '-').replaceAll(/[()\\]/g, '\\$&')})`;

/** A document of one A5 page. */
export function pdfOf(heading: string, lines: readonly string[]): string {
  const body = lines.map((line) => `${asString(line)} '`).join('\n');
  const content = `BT /F1 22 Tf 36 540 Td ${asString(heading)} Tj /F1 12 Tf 20 TL T*\n${body}\nET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 420 595] /Resources << /Font << /F1 4 0 R >> >> /Contents 5 0 R >>',
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
  ];

  let file = '%PDF-1.4\n';
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  for (const [place, object] of objects.entries()) {
    table += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${place + 1} 0 obj\n${object}\nendobj\n`;
  }
  return `${file}${table}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
}
