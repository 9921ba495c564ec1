import { type IToast, topToastHost } from './toastHosts';

export type ToastType = 'good' | 'bad' | 'info';
export interface IShowToast extends Omit<Partial<IToast>, 'type'> {
  type?: ToastType;
}

export function showToast({ type = 'good', text1 = '', ...more }: IShowToast): void {
  const host = topToastHost();
  if (!text1 || !host) return;
  // A host keeps the last toast in its tree. An empty one draws nothing there.
  const onHide = () => host.show({ type, text1: '' });
  host.show({ ...more, type, text1, position: 'top', onHide });
}

export function toast(kind: 'success' | 'warning', text: string | null | undefined): void {
  showToast({ type: kind === 'warning' ? 'bad' : 'good', text1: text ?? '' });
}
