import type { ITextStyle, ITheme, SizeStep } from './types';

/** Keys that come with server data may be missing, unknown or not even keys. These readers always give a value. */
function read<T>(table: Record<string, T>, key: unknown): T | undefined {
  return (typeof key === 'number' || typeof key === 'string') && Object.hasOwn(table, key) ? table[key] : undefined;
}

export const sizeStep = ({ DLS }: ITheme, key: unknown, fallback: SizeStep): number =>
  read(DLS.SIZE, key) ?? DLS.SIZE[fallback];

export const textVariant = ({ DLS }: ITheme, name: unknown): ITextStyle =>
  read(DLS.TYPOGRAPHY.VARIANTS, name) ?? DLS.TYPOGRAPHY.VARIANTS['x-small'];
