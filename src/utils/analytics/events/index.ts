export { EVENT_MAP, type EventKey, type EventName } from './eventMap';
export {
  APXOR_PANEL_EVENTS,
  BRANCH_EVENTS,
  CLEVER_TAP_EVENTS,
  FACEBOOK_EVENTS,
  FIRE_BASE_EVENTS,
  MIX_PANEL_EVENTS,
  type ServiceEvents,
} from './serviceEvents';
