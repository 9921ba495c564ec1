/* eslint-disable */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';
import { appendFileSync } from 'node:fs';
import { toast, showToast } from '@/core/toast';

const text = (n: any): string => (typeof n === 'string' ? n : (n?.children ?? []).map(text).join(' '));

/** Everything of the topmost screen: texts, and states of controls. */
export function dump(from = 'Back'): string[] {
  const out: string[] = [];
  const walk = (n: any) => {
    if (!n) return;
    if (typeof n === 'string') return void (n.trim() && out.push(n.trim()));
    const p = n.props ?? {};
    const s = p.accessibilityState ?? {};
    if (p.accessibilityRole || p.accessibilityLabel)
      out.push(
        `<${p.accessibilityRole ?? ''} ${p.accessibilityLabel ?? ''} ${p.testID ?? ''}${s.busy ? ' BUSY' : ''}${s.disabled ? ' DISABLED' : ''}${s.checked !== undefined ? ` checked=${s.checked}` : ''}>`,
      );
    (n.children ?? []).forEach(walk);
  };
  const tree: any = screen.toJSON();
  (Array.isArray(tree) ? tree : [tree]).forEach(walk);
  const at = out.findLastIndex((it) => it.startsWith(`<button ${from}`));
  return out.slice(at);
}

export const log = (line: string) => appendFileSync(process.env.H3_LOG ?? '/tmp/k3/log.txt', `${line}\n`);

export function diff(a: string[], b: string[]): string[] {
  const left = [...b];
  const gone: string[] = [];
  for (const it of a) {
    const at = left.indexOf(it);
    if (at < 0) gone.push(`- ${it}`);
    else left.splice(at, 1);
  }
  return [...gone, ...left.map((it) => `+ ${it}`)];
}

export const writes = (app: MountedApp) =>
  app.standIn.requests
    .filter(({ method, path }) => method !== 'GET' && !/events|log|user\/data|eligib|confirm-appointment|check-presc|analytics/.test(path))
    .map(({ method, path, body }) => `${method} ${path.replace('/portal/', '')} ${JSON.stringify(body).slice(0, 140)}`);

export const toasts = () => {
  const all = [...(toast as any).mock.calls.map((c: any) => `${c[0]}: ${c[1]}`)].filter((t) => !/: (undefined)?$/.test(t));
  (toast as any).mockClear();
  return all;
};
export { act, fireEvent, screen, mountApp, openScreen };
export type { MountedApp };
