const PICTURE = /\.(jpe?g|png|webp|avif|gif|svg)/i;
const VIDEO = /\.mp[g2ev4]/i;

// Anywhere in an address: a query may follow the file name.
export const isImage = (path: string): boolean => PICTURE.test(path);
export const isVideo = (path: string): boolean => VIDEO.test(path);
