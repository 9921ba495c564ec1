import { EVENT_MAP } from './eventMap';
import { APXOR_PANEL_EVENTS, CLEVER_TAP_EVENTS, FIRE_BASE_EVENTS, MIX_PANEL_EVENTS } from './serviceEvents';

test('no two events share a name, or the services would take one for the other', () => {
  const names = Object.values(EVENT_MAP);
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});

test('each service receives the events that are meant for it', () => {
  const receivers = (event: string) =>
    Object.entries({ CLEVER_TAP_EVENTS, MIX_PANEL_EVENTS, APXOR_PANEL_EVENTS, FIRE_BASE_EVENTS })
      .filter(([, names]) => names[event])
      .map(([table]) => table);
  expect(receivers(EVENT_MAP.CTA_CLICKED)).toEqual(['CLEVER_TAP_EVENTS', 'MIX_PANEL_EVENTS']);
  expect(receivers(EVENT_MAP.DELETION_CONFIRM)).toEqual(['MIX_PANEL_EVENTS']);
  expect(receivers(EVENT_MAP.BUY_NOW_CLICKED)).toEqual(['CLEVER_TAP_EVENTS', 'MIX_PANEL_EVENTS', 'APXOR_PANEL_EVENTS']);
  expect(receivers('futureAppointment')).toEqual([]);
});
