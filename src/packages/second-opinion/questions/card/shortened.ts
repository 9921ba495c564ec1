export const shortTitle = (title: string): string => (title.length > 60 ? `${title.slice(0, 60)}...` : title);

export const shortName = (name = ''): string => (name.length > 15 ? `${name.slice(0, 12)}...` : name);
