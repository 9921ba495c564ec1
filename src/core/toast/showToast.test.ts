/*
 * Drives showToast and toast through recording hosts. The list of mounted hosts is shared by the
 * whole module, so each test unmounts what it mounts.
 */
import { type IToast, mountToastHost, showToast, toast } from '.';

/**
 * Without handOver, a host passes nothing on when another mounts or it unmounts, so the lists hold
 * only direct calls.
 */
const mountHost = () => {
  const shown: IToast[] = [];
  return { shown, unmount: mountToastHost({ show: (shownToast) => void shown.push(shownToast) }) };
};

test('a toast shows on the newest host that is still there', () => {
  const app = mountHost();
  const sheet = mountHost();
  // Asks for the bottom, yet arrives at the top: showToast sets the position after the caller's
  // values.
  showToast({ text1: 'Above the sheet', type: 'info', visibilityTime: 2000, position: 'bottom' });
  sheet.unmount();
  toast('success', 'Saved');
  toast('warning', 'Failed');
  app.unmount();
  toast('success', 'Seen by nobody');

  expect(sheet.shown).toMatchObject([
    { text1: 'Above the sheet', type: 'info', visibilityTime: 2000, position: 'top' },
  ]);
  expect(app.shown).toMatchObject([
    { text1: 'Saved', type: 'good' },
    { text1: 'Failed', type: 'bad' },
  ]);
});

test('a toast that hides leaves an empty one on its own host', () => {
  const app = mountHost();
  showToast({ text1: 'Failed', type: 'bad' });
  const sheet = mountHost();
  // Hides the toast while the sheet is topmost, which proves that onHide keeps the host it was
  // shown on.
  app.shown[0]?.onHide?.();
  expect(app.shown[1]).toEqual({ text1: '', type: 'bad' });
  expect(sheet.shown).toEqual([]);
  sheet.unmount();
  app.unmount();
});

// A missing, empty or undefined text stops before any host is called.
test('without a text nothing shows', () => {
  const { shown, unmount } = mountHost();
  showToast({});
  toast('success', '');
  toast('warning', undefined);
  unmount();
  expect(shown).toEqual([]);
});
