/**
 * Whether node_modules holds what package-lock.json asks for. `record` is npm's own list of what it put there,
 * null when it never finished. Packages for other machines are optional and stay away.
 */
exports.isInstalled = (lock, record) =>
  record !== null &&
  Object.entries(lock.packages).every(([path, { version, optional }]) => {
    const found = record.packages[path];
    return path === '' || (found ? found.version === version : optional === true);
  });
