export interface Control {
  label: string;
  isField: boolean;
  x: number;
  y: number;
}

/** What a customer has before their eyes. */
export interface Sight {
  isLaunched: boolean;
  route?: string;
  enteredRoutes: string[];
  /** Those that a finger reaches without scrolling. */
  controls: Control[];
  hasSkeleton: boolean;
  hasSheet: boolean;
  /** With what has to be scrolled to, and what is only spoken. */
  texts: string[];
  /** What tells how the customer's things stand, by the names that tests know it by. */
  marks: { id: string; text: string }[];
}

/** Runs in the page, once it has drawn what it has to. */
export async function look(): Promise<Sight> {
  await new Promise((resolve) => requestAnimationFrame(() => requestIdleCallback(resolve, { timeout: 60 })));
  const CONTROLS =
    'input, textarea, iframe, button, a[href], [tabindex="0"]:not(:empty), [role="button"], [data-testid="backdrop"]';
  const SKELETONS = '[data-testid="skeleton-bone"], [role="progressbar"][aria-label^="Loading"]';
  // Meant to stay: for the subtitle that an entry of the profile lacks, and for contacts that their page holds back.
  const LASTING = '[data-testid="title"] + *, [data-testid="contacts-skeleton"] > *';
  const MARKS =
    '[data-testid^="order-"], [data-testid^="habitTask-"], [data-testid="appointmentTime"], [data-testid="deliveryName"]';

  // Covered screens stay in the page.
  const isShown = (element: Element) =>
    element.checkVisibility({ visibilityProperty: true }) && !element.closest('[aria-hidden="true"]');
  const shown = (selector: string) => [...document.body.querySelectorAll<HTMLInputElement>(selector)].filter(isShown);

  /** Places on it that lie in the window. A sheet covers the middle of its backdrop. */
  function placesOn(element: Element) {
    const box = element.getBoundingClientRect();
    const [left, right] = [Math.max(box.left, 0), Math.min(box.right, innerWidth)];
    const [top, bottom] = [Math.max(box.top, 0), Math.min(box.bottom, innerHeight)];
    if (left >= right || top >= bottom) return [];
    return [0.5, 0.02].map((depth) => ({ x: (left + right) / 2, y: top + (bottom - top) * depth }));
  }

  const controls = shown(CONTROLS).flatMap((element) => {
    const place = placesOn(element).find(({ x, y }) => element.contains(document.elementFromPoint(x, y)));
    if (!place || element.disabled || element.ariaDisabled === 'true') return [];
    const label =
      element.ariaLabel || element.placeholder || element.textContent || element.dataset.testid || element.tagName;
    return { ...place, label: label.slice(0, 60), isField: element.matches('input, textarea') && !element.readOnly };
  });

  const texts = shown('[aria-label], input, textarea').flatMap(({ ariaLabel, value }) => [
    ariaLabel ?? '',
    value ?? '',
  ]);
  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) {
    if (isShown(walker.currentNode.parentElement!)) texts.push(walker.currentNode.textContent!);
  }

  const bridge = typeof testBridge === 'undefined' ? undefined : testBridge;
  return {
    isLaunched: bridge?.isLaunched() ?? false,
    route: bridge?.currentRoute(),
    enteredRoutes: bridge?.enteredRoutes() ?? [],
    controls,
    hasSkeleton: shown(SKELETONS).some((skeleton) => !skeleton.matches(LASTING) && placesOn(skeleton).length > 0),
    hasSheet: shown('[aria-modal="true"]').length > 0,
    texts: texts.filter(Boolean).map(String),
    marks: shown(MARKS).map(({ dataset, textContent }) => ({ id: dataset.testid!, text: textContent })),
  };
}
