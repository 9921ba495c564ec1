/** React Native's `Alert` does nothing in a browser. */
export const showAlert = (...texts: [title: string, message?: string]): void =>
  window.alert(texts.filter(Boolean).join('\n\n'));
