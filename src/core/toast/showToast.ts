import { type IToast, topToastHost } from './toastHosts';

export type ToastType = 'good' | 'bad' | 'info';
export interface IShowToast extends Omit<Partial<IToast>, 'type'> {
  type?: ToastType;
}

export function showToast({ type = 'good', text1 = '', ...more }: IShowToast): void {
  if (!text1) return;
  topToastHost()?.show({ ...more, type, text1, position: 'top' });
}

export function toast(kind: 'success' | 'warning', text: string | null | undefined): void {
  showToast({ type: kind === 'warning' ? 'bad' : 'good', text1: text ?? '' });
}
