import { namedRoute } from '@/core/navigation/namedRoute';
import { SCREENS } from '@/core/navigation/screenNames';
import { anyRecord, converted, orElse, record, text } from '@/core/shape';

const knownScreen = converted(text, (name) => namedRoute(name)?.name);

/** Where the opener wants the customer to go on. A screen that the app lacks would leave them stuck. */
export const successRoute = record({
  successScreen: orElse(knownScreen, SCREENS.ROOT),
  successScreenParams: orElse(anyRecord, {}),
});
