import { address, amount, converted, flag, list, record, text } from '@/core/shape';
import { widgetNode } from '@/widgets/pageShapes';

import { filled } from '../../page/pageRequests';
import { pageViewEvent } from '../../page/usePageViewEvent';

export const confettiSettings = record({ lottie: address, width: amount, speed: amount, loop: flag });

export const lockerPage = record({
  pageData: list(widgetNode),
  confetti: confettiSettings,
  analyticsData: pageViewEvent,
  /** Shown in place of a page without widgets. */
  errorState: record({ image: address, title: text, subText: text }),
});

/** Whoever opens the locker may bring its page along. */
export const lockerParams = record({ data: converted(lockerPage, filled) });
