/** A frame's cookies are the browser's own, and only their site can end them. */
export async function clearCookies(): Promise<void> {}
