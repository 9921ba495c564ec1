/** Runs in the page. Tells of each control that a screen reader can't name, or doesn't know for one. */
export function findUnspoken(): string[] {
  const WITH_ROLE = 'input, textarea, select, button, a[href], [role]';
  const ROLES = /^(button|link|radio|checkbox|switch|tab|menuitem|option|slider|combobox)$/;
  const isShown = (element: Element) =>
    element.checkVisibility({ visibilityProperty: true }) && !element.closest('[aria-hidden="true"]');
  const hasRole = (element: Element) =>
    element.matches(WITH_ROLE) && (element.role === null || ROLES.test(element.role));
  // React leaves an `onclick` on whatever listens for a press; a view that only swallows presses has no pointer.
  const isPressable = (element: HTMLElement) =>
    element.onclick !== null && getComputedStyle(element).cursor === 'pointer';
  // Kept from screen readers on purpose, like the ground behind a sheet: they have a gesture for leaving.
  const SHORT_CUTS = '[tabindex="-1"]';
  const isControl = (element: HTMLElement) =>
    hasRole(element) || (isPressable(element) && !element.matches(SHORT_CUTS));

  function nameOf(node: Node): string {
    if (!(node instanceof Element)) return node.textContent ?? '';
    if (node.ariaHidden === 'true') return '';
    return node.ariaLabel || node.getAttribute('alt') || [...node.childNodes].map(nameOf).join(' ');
  }

  function describe(element: HTMLElement): string {
    const around = element.closest<HTMLElement>('[data-testid]')?.dataset.testid ?? '';
    const markup = element.outerHTML.replaceAll(
      / (class|style|dir|tabindex|type)="[^"]*"|<\/?div>|http:\/\/[^/]+/g,
      '',
    );
    return `${markup.replaceAll('<div>', '').slice(0, 160)} in "${around}"`;
  }

  return [...document.body.querySelectorAll<HTMLElement>('*')]
    .filter((element) => isControl(element) && isShown(element))
    .flatMap((element) => {
      // An icon's glyph is no letter.
      if (hasRole(element)) return /[\p{L}\p{N}]/u.test(nameOf(element)) ? [] : [`No label: ${describe(element)}`];
      // A card with buttons of its own has no role, so that these can be reached.
      return [...element.querySelectorAll(WITH_ROLE)].some(hasRole) ? [] : [`No role: ${describe(element)}`];
    });
}
