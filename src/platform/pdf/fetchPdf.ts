const SIGNATURE = '%PDF-';

/** For the browser. It would run a page that came in the document's place with the app's own rights. */
export async function fetchPdf(url: string, signal?: AbortSignal): Promise<Blob> {
  const answer = await fetch(url, { signal });
  if (!answer.ok) throw new Error(`The document was answered with status ${answer.status}.`);
  const file = await answer.blob();
  if (!(await file.slice(0, 1024).text()).includes(SIGNATURE)) throw new Error('The document is no PDF.');
  return file.slice(0, file.size, 'application/pdf');
}
