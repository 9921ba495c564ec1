import { SCREENS } from '@/core/navigation/screenNames';
import { anyRecord, converted, orElse, record, text } from '@/core/shape';
import { getMappedScreen, getMappedTab } from '@/navigation/routeTable';

const knownScreen = converted(text, (name) => (getMappedScreen(name) || getMappedTab(name) ? name : undefined));

/** Where the opener wants the customer to go on. A screen that the app lacks would leave them stuck. */
export const successRoute = record({
  successScreen: orElse(knownScreen, SCREENS.ROOT),
  successScreenParams: orElse(anyRecord, {}),
});
