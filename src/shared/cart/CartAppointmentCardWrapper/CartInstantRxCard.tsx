import { ConsultCallout, type IConsultCallout } from '@/shared/appointments/ConsultCallout';

/** For an order whose prescription a doctor writes afterwards, without a call. */
export function CartInstantRxCard({ state: { callout } }: { state: { callout?: IConsultCallout } }) {
  const text = callout?.text ?? 'Get doctor’s prescription after placing the order';
  return <ConsultCallout callout={{ ...callout, text }} isAlone />;
}
