import { isEmptyObject } from 'es-toolkit';

import { API_URL } from '@/config/apiUrl';
import { postResource } from '@/core/http';
import { anyRecord, converted, filledText, number, openRecord, record, type Shaped, table, text } from '@/core/shape';
import { widgetsPage } from '@/widgets/pageShapes';

const scoreCard = openRecord({
  /** From 0 to 100. */
  score: number,
  condition: text,
  scoreCardTitle: text,
  scoreCardSubtitle: text,
  /** By the kind of the customer's appointment. */
  scoreCardCta: table(record({ scoreCardCTAText: text, scoreCardCTAButtonText: text })),
});
export type IScoreCard = Shaped<typeof scoreCard>;

/** Its other fields are for the analytics. */
export const report = openRecord({
  pageData: converted(widgetsPage, (page) => (isEmptyObject(page) ? undefined : page)),
  rxCategory: filledText,
  scoreCard,
  nativeLink: record({ action: filledText, data: record({ appNavigationData: anyRecord }) }),
});
export type IReport = Shaped<typeof report>;

export interface IReportRequest {
  formId: string;
  /** Of the report's layout. */
  reportVersion: string;
}

/** Asked anew on every visit. */
export async function fetchReport(request: IReportRequest): Promise<IReport> {
  const { isError, message, data } = await postResource(API_URL.REPORT_CONFIG, request);
  if (isError) throw new Error(message);
  return report(anyRecord(data)?.data) ?? report(data) ?? {};
}
