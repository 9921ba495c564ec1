const listeners = new Set<() => void>();

/** An overlay moves an appointment while the page below it keeps the focus. Returns what stops the listening. */
export function whenAppointmentMoves(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const tellAppointmentMoved = (): void => listeners.forEach((listener) => listener());
